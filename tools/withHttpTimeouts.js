// Makes Android's HTTP client try IPv4 first, and gives it timeouts. By default it tries all IPv6 addresses of a host
// first, each for two minutes if IPv6 doesn't work, and keeps using a dead connection. XMLHttpRequest gets no read
// timeout, because it uploads files, whose last bytes may wait on the device for long: putBody.ts has its own timeout.
// The cache has the same folder and size as React Native's default one.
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
    const place = { tag: 'http-timeouts', anchor: /super\.onCreate\(\)/, offset: 1, comment: '//' };
    mod.modResults.contents = CodeGenerator.mergeContents({ src, newSrc, ...place }).contents;
    return mod;
  });
