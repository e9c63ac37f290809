/*
 * Answers addresses under one prefix from the resources and fetches others with curl on the worker
 * thread. A request first waits out the delay; then the main thread answers it, refuses it or
 * hands it to the worker. The worker's result is posted back and dropped if this object has gone
 * meanwhile.
 */
#include "engine/device/WebDownload.h"

#include <curl/curl.h>

namespace {
constexpr std::string_view kPublisher = "https://casino.example/";

struct Answer {
  std::string& bytes;
  const size_t limit;
  bool isTooLarge = false;
};

// Called by curl for each part that arrives. Returning another number than the size it was given
// makes curl stop the transfer.
size_t Receive(const char* part, size_t, size_t size, void* target) {
  Answer& answer = *static_cast<Answer*>(target);
  // The limit itself still fits: with 6 bytes held and a limit of 10, a part of 4 passes and one
  // of 5 doesn't.
  answer.isTooLarge = answer.bytes.size() + size > answer.limit;
  if (answer.isTooLarge) return 0;
  answer.bytes.append(part, size);
  return size;
}

// A result other than zero makes curl abort, so the destructor needn't wait for the whole
// transfer.
int BreakOff(void* isEnding, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
  return static_cast<const std::atomic<bool>*>(isEnding)->load();
}
}  // namespace

WebDownload::WebDownload(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Resources> resources, bool useNetwork,
                         bool isStepped)
    : StandIn(std::move(mainThread)), _resources(std::move(resources)), _useNetwork(useNetwork), _worker(isStepped) {
  static const CURLcode ready = curl_global_init(CURL_GLOBAL_DEFAULT);
  (void)ready;
}

void WebDownload::Get(const std::string& address, Fetched fetched) {
  Later([this, address, fetched = std::move(fetched)] {
    // Asked when the answer is due, so flags changed after Get still count.
    if (const Failure trouble = Trouble()) return fetched("", trouble);
    if (address.starts_with(kPublisher)) {
      const auto bytes = _resources->Read(address.substr(kPublisher.size()));
      return fetched(bytes.value_or(""), bytes ? Failure{} : Failure{404, "Nothing lies at this address"});
    }
    if (!_useNetwork) return fetched("", {CURLE_COULDNT_CONNECT, "The network isn't used"});
    // The job may use `this`: _worker is declared last, so its destructor joins the thread before
    // the other members go.
    _worker.Do([this, address, fetched] {
      std::string bytes;
      const Failure failure = Fetch(address, bytes);
      // A transfer that broke off may have left a part of the file here.
      if (failure) bytes.clear();
      _mainThread->Post([alive = std::weak_ptr(_alive), fetched, bytes = std::move(bytes), failure] {
        if (!alive.expired()) fetched(bytes, failure);
      });
    });
  });
}

Failure WebDownload::Fetch(const std::string& address, std::string& bytes) const {
  const std::unique_ptr<CURL, void (*)(CURL*)> request(curl_easy_init(), curl_easy_cleanup);
  if (!request) return {CURLE_FAILED_INIT, "Nothing can be fetched"};
  Answer answer{bytes, maxBytes};
  // curl_easy_setopt is variadic and converts nothing, so numbers must be passed as long.
  const auto set = [&](CURLoption option, auto value) { curl_easy_setopt(request.get(), option, value); };
  set(CURLOPT_URL, address.c_str());
  set(CURLOPT_PROTOCOLS_STR, "https");
  set(CURLOPT_REDIR_PROTOCOLS_STR, "https");
  set(CURLOPT_FOLLOWLOCATION, 1L);
  set(CURLOPT_MAXREDIRS, 5L);
  set(CURLOPT_FAILONERROR, 1L);
  set(CURLOPT_TIMEOUT, maxSeconds);
  set(CURLOPT_NOSIGNAL, 1L);
  set(CURLOPT_QUICK_EXIT, 1L);  // nobody waits for a name server that doesn't answer
  set(CURLOPT_WRITEFUNCTION, Receive);
  set(CURLOPT_WRITEDATA, &answer);
  set(CURLOPT_NOPROGRESS, 0L);
  set(CURLOPT_XFERINFOFUNCTION, BreakOff);
  set(CURLOPT_XFERINFODATA, &_isEnding);
  if (!authorities.empty()) set(CURLOPT_CAINFO, authorities.c_str());
  const CURLcode result = curl_easy_perform(request.get());
  // Checked before the result, as curl reports the refused part just as a write error.
  if (answer.isTooLarge) return {CURLE_FILESIZE_EXCEEDED, "The file is too large"};
  return result == CURLE_OK ? Failure{} : Failure{result, curl_easy_strerror(result)};
}
