const { relative, resolve } = require("node:path");
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} = require("expo/config-plugins");

/** Adds to app.json what depends on the build's settings, and what it has no words for. */
module.exports = ({ config }) => {
  const applicationId = process.env.EXPO_PUBLIC_ANDROID_APPLICATION_ID || config.android.package;
  const hosts = (process.env.EXPO_PUBLIC_WEB_SITE_HOSTS || "tamzo.example,www.tamzo.example")
    .split(",")
    .map((host) => host.trim());
  // The site's pages for sellers; all others, "/seller-terms" too, stay with the browser.
  const sellerPages = ["/seller", "/en/seller"].flatMap((page) => [
    { path: page },
    { pathPrefix: `${page}/` },
  ]);
  const appConfig = {
    ...config,
    ...updatesFrom(process.env),
    android: {
      ...config.android,
      package: applicationId,
      googleServicesFile: process.env.GOOGLE_SERVICES_JSON || undefined,
      intentFilters: [
        {
          action: "VIEW",
          autoVerify: true,
          data: hosts.flatMap((host) =>
            sellerPages.map((page) => ({ scheme: "https", host, ...page })),
          ),
          category: ["BROWSABLE", "DEFAULT"],
        },
        // Google's sign-in comes back by the application id. As a second `scheme` of the app it would
        // make the router complain at each start.
        {
          action: "VIEW",
          data: [{ scheme: applicationId }],
          category: ["BROWSABLE", "DEFAULT"],
        },
      ],
    },
  };
  const changes = [
    withDarkNavigationButtons,
    withKeyboardsAttached,
    withNewestLink,
    withPromptStart,
    withLeftToRightLayout,
    withPings,
  ];
  return changes.reduce((changed, change) => change(changed), appConfig);
};

/**
 * An update is code that takes the app's place, so phones run only what the certificate's key has
 * signed, and only on the native code that it was made for.
 */
function updatesFrom({ UPDATES_URL, UPDATES_CERTIFICATE }) {
  if (!UPDATES_URL) return {};
  if (!UPDATES_CERTIFICATE) throw new Error("UPDATES_URL needs UPDATES_CERTIFICATE, too.");
  return {
    runtimeVersion: { policy: "fingerprint" },
    updates: {
      url: UPDATES_URL,
      codeSigningCertificate: relative(__dirname, resolve(UPDATES_CERTIFICATE)),
      codeSigningMetadata: { keyid: "main", alg: "rsa-v1_5-sha256" },
    },
  };
}

/**
 * A keyboard or scanner with arrow keys also changes what Android calls the navigation. Each time it
 * connects, the window would be opened anew, and what staff were typing would be gone.
 */
function withKeyboardsAttached(config) {
  return withAndroidManifest(config, (manifest) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    activity["android:configChanges"] += "|navigation";
    return manifest;
  });
}

/**
 * Android closes apps to save memory. An app that comes back is given the link or notification that
 * first started it once more. What staff have touched just now follows, too early for the script to
 * hear it: yesterday's order would open in place of today's.
 */
function withNewestLink(config) {
  return withMainActivity(config, (file) => {
    addKotlin(file, {
      tag: "forget-first-link",
      anchor: /super\.onCreate\(null\)/,
      newSrc: `    if (savedInstanceState != null) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`,
    });
    return addKotlin(file, {
      tag: "keep-newest-link",
      anchor: /class MainActivity/,
      offset: 1,
      newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    });
  });
}

/**
 * In release builds the library for updates holds the window back until it is ready. A touched
 * notification that starts the app then comes before anything listens, and its order never opens.
 */
function withPromptStart(config) {
  return withGradleProperties(config, (properties) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      properties.modResults,
      "EX_UPDATES_ANDROID_DELAY_LOAD_APP",
      "false",
    );
    return properties;
  });
}

/**
 * The script says so too, but the phone minds it only from the next start: the first one on a phone
 * in Arabic would be mirrored.
 */
const withLeftToRightLayout = withStartCode(
  "left-to-right-layout",
  "    com.facebook.react.modules.i18nmanager.I18nUtil.instance.allowRTL(this, false)",
);

/**
 * When the kitchen's line has failed for a moment, its connection to the platform may be dead
 * without a word. All calls share it, and the phone would go on sending them there for many minutes,
 * with no order coming in: only a ping without an answer makes it connect anew.
 */
const withPings = withStartCode(
  "pings",
  `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .pingInterval(15, java.util.concurrent.TimeUnit.SECONDS)
        .build()
    }`,
);

/** Adds code that runs as the app starts, before its script. */
function withStartCode(tag, newSrc) {
  return (config) =>
    withMainApplication(config, (file) =>
      addKotlin(file, { tag, anchor: /loadReactNative\(this\)/, newSrc }),
    );
}

/** Adds code in front of the anchor's line, or as many lines further on as `offset` says. */
function addKotlin(file, { offset = 0, ...addition }) {
  const { contents: src } = file.modResults;
  const { contents } = CodeGenerator.mergeContents({ src, comment: "//", offset, ...addition });
  file.modResults.contents = contents;
  return file;
}

/**
 * The app paints the area under the system's buttons light, also on a phone in dark mode, which
 * would draw them white and a grey band behind them.
 */
function withDarkNavigationButtons(config) {
  const parent = AndroidConfig.Styles.getAppThemeGroup();
  const items = [
    { name: "android:windowLightNavigationBar", value: "true", targetApi: "27" },
    { name: "android:enforceNavigationBarContrast", value: "false", targetApi: "29" },
  ];
  return withAndroidStyles(config, (styles) => {
    for (const item of items) {
      styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
        add: true,
        parent,
        ...item,
      });
    }
    return styles;
  });
}
