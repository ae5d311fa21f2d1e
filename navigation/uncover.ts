import type { NavigationState, useNavigationContainerRef } from "expo-router";

type Route = NavigationState["routes"][number];

/** Takes away every screen that lies above the one with this key. */
export function uncover(root: ReturnType<typeof useNavigationContainerRef>, key: string) {
  const leadsThere = (route: Route): boolean =>
    route.key === key || (childOf(route)?.routes.some(leadsThere) ?? false);
  for (let state: NavigationState | undefined = root.getRootState(); state; ) {
    const at: number = state.routes.findIndex(leadsThere);
    const count = state.index - at;
    if (count > 0) root.dispatch({ type: "POP", payload: { count }, target: state.key });
    state = state.routes[at] && childOf(state.routes[at]);
  }
}

/** The screens within a screen, such as the tabs. */
const childOf = ({ state }: Route) => state as NavigationState | undefined;
