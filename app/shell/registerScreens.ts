import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import type { ScreenCode, ScreenComponent } from "@/navigation/registry";
import { LoadingScreen } from "@/screen/LoadingScreen";
import type { AppStore } from "@/store/store";
import { loadScreens, screensOf } from "./screenTable";

/** Registers all screens. Each instance is rendered inside the provider, so that it can read the store. */
export function registerScreens(store: AppStore, provider: Parameters<typeof navigation.register>[3]): void {
  for (const area of Object.keys(screenAreas) as ScreenArea[]) {
    for (const name of Object.values(screenAreas[area])) navigation.registerOnDemand(name, codeOf(area, name), store, provider);
  }
}

function codeOf(area: ScreenArea, name: ScreenName): ScreenCode {
  const componentIn = (screens: object) => (screens as Record<ScreenName, ScreenComponent>)[name];
  return {
    get component() {
      const screens = screensOf(area);
      return screens && componentIn(screens);
    },
    onDemand: { load: async () => componentIn(await loadScreens(area)), standIn: LoadingScreen },
  };
}
