import type { ScreenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import type { AppStore } from "@/store/store";
import { screenTable } from "./screenTable";

/** Makes every screen known to navigation. Each instance is drawn inside the provider, so that it can read the store. */
export function registerScreens(store: AppStore, provider: Parameters<typeof navigation.register>[3]): void {
  for (const [name, { component }] of Object.entries(screenTable)) navigation.register(name as ScreenName, component, store, provider);
}
