export type StaffHrefInput = {
  /** The first two segments of the current route, groups included; empty when there is none. */
  root: string;
  screen: string;
  session: boolean;
  onboardingSeen: boolean;
  /** False while a sign-in is being completed. */
  gateReady: boolean;
};

const OPEN_WITHOUT_SESSION = ["login", "forgot", "support"];

/** Where the current screen must give way to, or undefined where it may stay. */
export function resolveStaffHref(input: StaffHrefInput) {
  const { root, screen, session, onboardingSeen, gateReady } = input;
  if (root === "dev") return session ? "/" : "/login";
  if (!gateReady || root === "offline") return undefined;
  const key = root === "(auth)" ? screen : root;
  if (!session) return OPEN_WITHOUT_SESSION.includes(key) ? undefined : "/login";
  if (!onboardingSeen) return key === "onboarding" ? undefined : "/onboarding";
  return root === "" || key === "login" || key === "onboarding" ? "/(tabs)" : undefined;
}
