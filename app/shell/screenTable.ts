import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import { whenIdle } from "@/native/whenIdle";
import type { ScreenEntries } from "@/navigation/defineScreens";
import * as entrance from "@/screens/account/entrance";

/** Loads the screens of an area. Except for the first form, each area's code is a separate file that is loaded on demand. */
const areas: { [Area in ScreenArea]: () => Promise<{ screens: ScreenEntries<Area> }> } = {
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

const arrived: { [Area in ScreenArea]?: ScreenEntries<Area> } = {};

/** The area's screens, once they are there. */
export const screensOf = <Area extends ScreenArea>(area: Area): ScreenEntries<Area> | undefined => arrived[area];

/** Fetches an area's screens, unless they are there. Rejects when they can't be had now. */
export async function loadScreens<Area extends ScreenArea>(area: Area): Promise<ScreenEntries<Area>> {
  const { screens } = await areas[area]();
  Object.assign(arrived, { [area]: screens });
  return screens;
}

/** Fetches one area after the other while the app has nothing else to do, so that none is waited for. */
export function preloadScreens([area, ...others] = Object.keys(screenAreas) as ScreenArea[]): void {
  if (!area) return;
  void whenIdle()
    .then(() => loadScreens(area))
    // What can't be had now is asked for again when it is opened.
    .catch(() => {})
    .then(() => preloadScreens(others));
}
