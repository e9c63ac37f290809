#include <dlfcn.h>
#include <gtest/gtest.h>
#include <netdb.h>

#include <chrono>

#include "engine/device/Surroundings.h"
#include "engine/device/WebDownload.h"

namespace {
// A web server of our own, with a certificate that only those who are told of it trust.
constexpr const char* kServer = R"(
import http.server, ssl, sys, time
class Page(http.server.BaseHTTPRequestHandler):
    def log_message(self, *arguments): pass
    def do_GET(self):
        if self.path == '/slow': time.sleep(5)
        self.send_response({'/missing': 404, '/away': 302}.get(self.path, 200))
        if self.path == '/away': self.send_header('Location', 'http://localhost:1/')
        size = 5000 if self.path == '/large' else 10
        self.send_header('Content-Length', size)
        self.end_headers()
        self.wfile.write(b'x' * size)
server = http.server.ThreadingHTTPServer(('127.0.0.1', 0), Page)
context = ssl.SSLContext(ssl.PROTOCOL_TLS_SERVER)
context.load_cert_chain(sys.argv[1], sys.argv[2])
server.socket = context.wrap_socket(server.socket, server_side=True)
print(server.server_port, flush=True)
server.serve_forever()
)";

constexpr std::string_view kUnanswered = "unanswered.example";

struct WebTest : testing::Test {
  void SetUp() override {
    setenv("no_proxy", "*", 1);
    folder.Write("server.py", kServer);
    const std::string key = folder.File("key"), certificate = folder.File("certificate");
    const std::string make = "openssl req -x509 -newkey rsa:2048 -nodes -days 2 -subj /CN=localhost -addext " +
                             ("subjectAltName=DNS:localhost -keyout " + key) + " -out " + certificate + " 2>/dev/null";
    ASSERT_EQ(system(make.c_str()), 0);
    const std::string run = "echo $$; exec python3 " + folder.File("server.py") + " " + certificate + " " + key;
    server = popen(run.c_str(), "r");
    ASSERT_EQ(fscanf(server, "%d %d", &process, &port), 2);
    web.authorities = certificate;
  }
  void TearDown() override {
    if (process > 0) kill(process, SIGTERM);
    if (server) pclose(server);
  }

  // What came, or "failed".
  std::string Get(const std::string& address) {
    std::string result;
    web.Get(address, [&](const std::string& bytes, const Failure& failure) {
      EXPECT_TRUE(!failure || bytes.empty());
      result = failure ? "failed" : bytes;
    });
    time.Pass(0.1);
    return result;
  }
  std::string Page(const std::string& name) { return "https://localhost:" + std::to_string(port) + "/" + name; }

  const TemporaryFolder folder;
  FILE* server = nullptr;
  int process = 0, port = 0;
  Timeline time;
  WebDownload web{time.mainThread, std::make_shared<Resources>(""), true, true};
};
}  // namespace

// Takes the system's place: no name server answers for one of the names.
extern "C" int getaddrinfo(const char* name, const char* service, const addrinfo* hints, addrinfo** found) {
  static const auto real = reinterpret_cast<decltype(&getaddrinfo)>(dlsym(RTLD_NEXT, "getaddrinfo"));
  if (!name || name != kUnanswered) return real(name, service, hints, found);
  sleep(3);
  return EAI_AGAIN;
}

TEST(WebDownload, EndsWithoutWaitingForANameServer) {
  const auto start = std::chrono::steady_clock::now();
  {
    Timeline time;
    WebDownload web(time.mainThread, std::make_shared<Resources>(""), true, false);
    web.Get("https://" + std::string(kUnanswered), [](const std::string&, const Failure&) { FAIL(); });
    time.Pass(0.1);
    usleep(300000);
  }
  EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(2));
}

TEST_F(WebTest, FetchesOnlyWhatIsSafeAndSmallAndSoon) {
  web.maxBytes = 1000;
  web.maxSeconds = 1;
  EXPECT_EQ(Get(Page("picture")), "xxxxxxxxxx");
  for (const char* page : {"missing", "large", "slow", "away"}) EXPECT_EQ(Get(Page(page)), "failed") << page;
  EXPECT_EQ(Get("http://localhost:" + std::to_string(port)), "failed");
  EXPECT_EQ(Get("file://" + folder.File("key")), "failed");
  web.authorities.clear();
  EXPECT_EQ(Get(Page("picture")), "failed");
}

TEST_F(WebTest, EndsWithoutWaitingForASlowServer) {
  const auto start = std::chrono::steady_clock::now();
  {
    Timeline later;
    WebDownload other(later.mainThread, std::make_shared<Resources>(""), true, false);
    other.authorities = web.authorities;
    other.Get(Page("slow"), [](const std::string&, const Failure&) { FAIL(); });
    later.Pass(0.1);
    usleep(300000);
  }
  EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(4));
}

TEST(WebDownload, BringsThePublishersPicturesFromTheResources) {
  const TemporaryFolder folder;
  folder.Write("art/avatars/0.png", "fox");
  Timeline time;
  WebDownload web(time.mainThread, std::make_shared<Resources>(folder.path), false, true);
  std::string told;
  for (const char* address : {"https://casino.example/art/avatars/0.png", "https://casino.example/art/none.png",
                              "https://elsewhere.example/art/avatars/0.png"}) {
    web.Get(address, [&](const std::string& bytes, const Failure& failure) { told += failure ? "-" : bytes; });
  }
  time.Pass(0.1);
  EXPECT_EQ(told, "fox--");
}
