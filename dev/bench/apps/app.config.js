/** Two tiny apps in one project: SCREENS names the folder of the one to build. */
module.exports = {
  name: "Tamzo yardsticks",
  slug: "tamzo-yardsticks",
  platforms: ["android", "web"],
  web: { bundler: "metro", output: "single" },
  // Screens that are loaded apart make an empty app wait 300 ms for nothing: too easy a yardstick.
  plugins: [["expo-router", { root: process.env.SCREENS, asyncRoutes: false }]],
  experiments: { reactCompiler: true },
};
