import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import { whenIdle } from "@/native/whenIdle";
import type { ScreenComponents } from "@/navigation/defineScreens";
import * as entrance from "@/screens/account/entrance";

/**
 * Loads the screens of an area. Except for "entrance", which the first start needs, each area's code is a separate file that is
 * loaded on demand.
 */
const areas: { [Area in ScreenArea]: () => Promise<{ screens: ScreenComponents<Area> }> } = {
  home: () => import("@/home/screens"),
  olderHome: () => import("@/home/OlderHome/screens"),
  screen: () => import("@/screen/screens"),
  entrance: async () => entrance,
  account: () => import("@/screens/account/screens"),
  search: () => import("@/screens/search/screens"),
  customers: () => import("@/screens/customers/screens"),
  products: () => import("@/screens/products/screens"),
  headline: () => import("@/screens/headline/screens"),
  card: () => import("@/screens/card/screens"),
  helper: () => import("@/screens/helper/screens"),
  clues: () => import("@/screens/clues/screens"),
  college: () => import("@/screens/college/screens"),
  discovery: () => import("@/screens/discovery/screens"),
  studio: () => import("@/screens/studio/screens"),
  team: () => import("@/screens/team/screens"),
  im: () => import("@/screens/im/screens"),
  education: () => import("@/screens/education/screens"),
  growth: () => import("@/screens/growth/screens"),
};

const loadedAreas: { [Area in ScreenArea]?: ScreenComponents<Area> } = {};

/** Returns the area's screens if they have been loaded. */
export const screensOf = <Area extends ScreenArea>(area: Area): ScreenComponents<Area> | undefined => loadedAreas[area];

/** Loads an area's screens, unless they have been loaded. Rejects if their code can't be loaded, for example without a network. */
export async function loadScreens<Area extends ScreenArea>(area: Area): Promise<ScreenComponents<Area>> {
  const { screens } = await areas[area]();
  Object.assign(loadedAreas, { [area]: screens });
  return screens;
}

/** Loads one area after the other while the app is idle, so that screens open without a delay. */
export function preloadScreens([area, ...others] = Object.keys(screenAreas) as ScreenArea[]): void {
  if (!area) return;
  void whenIdle()
    .then(() => loadScreens(area))
    // An area that can't be loaded now is loaded when one of its screens opens.
    .catch(() => {})
    .then(() => preloadScreens(others));
}
