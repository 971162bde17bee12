import type { Navigator as Handle, ScreenToOpen } from "@/navigation/Navigator";

let handle: Handle | undefined;

/** The navigator of the newest tab, for components that don't receive a navigator. Its methods do nothing if there is no tab. */
export const Navigator = {
  set(navigator: Handle | undefined): void {
    handle = navigator;
  },

  push: (screen: ScreenToOpen): void => handle?.push(screen),
  pop: (): void => handle?.pop(),
  popToRoot: (): void => handle?.popToRoot(),
  resetTo: (screen: ScreenToOpen): void => handle?.resetTo(screen),

  toggleDrawer({ to = "open", animated = true }: { to?: "open" | "closed"; animated?: boolean } = {}): void {
    if (to === "open") handle?.openDrawer({ animated });
    else handle?.closeDrawer({ animated });
  },
};
