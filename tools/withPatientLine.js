// Android asks all IPv6 addresses of a host before the first IPv4 one, each for two minutes where IPv6 leads nowhere, and
// goes on using a connection that has died. Files go by XMLHttpRequest with a patience of their own (putBody.ts): their last
// bytes may wait on the device for long. Answers are kept in the folder and the size that React Native has for them.
const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

const newSrc = `    val answers = okhttp3.Cache(java.io.File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .cache(answers)
        .connectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
        .readTimeout(55, java.util.concurrent.TimeUnit.SECONDS)
        .dns(object : okhttp3.Dns {
          override fun lookup(hostname: String) =
            okhttp3.Dns.SYSTEM.lookup(hostname).sortedBy { it is java.net.Inet6Address }
        })
        .build()
    }
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder {
      it.readTimeout(0, java.util.concurrent.TimeUnit.SECONDS)
    }`;

module.exports = (config) =>
  withMainApplication(config, (mod) => {
    const src = mod.modResults.contents;
    const place = { tag: 'patient-line', anchor: /super\.onCreate\(\)/, offset: 1, comment: '//' };
    mod.modResults.contents = CodeGenerator.mergeContents({ src, newSrc, ...place }).contents;
    return mod;
  });
