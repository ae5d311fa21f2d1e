/** Adds to app.json what depends on the build's settings. */
module.exports = ({ config }) => {
  const applicationId = process.env.EXPO_PUBLIC_ANDROID_APPLICATION_ID || config.android.package;
  const hosts = (process.env.EXPO_PUBLIC_WEB_SITE_HOSTS || "tamzo.example,www.tamzo.example")
    .split(",")
    .map((host) => host.trim());
  return {
    ...config,
    // Google's sign-in comes back by the application id.
    scheme: [config.scheme, applicationId],
    android: {
      ...config.android,
      package: applicationId,
      intentFilters: [
        {
          action: "VIEW",
          autoVerify: true,
          data: hosts.map((host) => ({ scheme: "https", host, pathPattern: "/.*seller.*" })),
          category: ["BROWSABLE", "DEFAULT"],
        },
      ],
    },
  };
};
