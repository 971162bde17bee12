import { global } from "@/common/global";
import { screenName, type ScreenName } from "@/common/screenName";
import { GrowingIO } from "@/native/GrowingIO";
import { navigation } from "./navigation";

let titles: Partial<Record<ScreenName, string>> = {};

/** Reports page views to the analytics service, with the page's name and title. */
export const growingIo = {
  GIORegisterScreenVisibilityListener(): void {
    titles = screenName.SCREEN_TITLE;
    navigation.onVisibility({
      didAppear: ({ screen }) => {
        global.currentVisibleName = screen;
        growingIo.pageBegin(screen);
      },
      didDisappear: ({ screen }) => growingIo.pageEnd(screen),
    });
  },

  pageBegin(screen: ScreenName): void {
    GrowingIO.track(screen, { pageName: titles[screen] ?? screen });
  },

  /** Does nothing, because the analytics service only needs to know when a page appears. */
  pageEnd(_screen: ScreenName): void {},

  event(id?: string, label = ""): void {
    if (id) GrowingIO.track(id, { label });
  },

  setUserId: (id: string | number): void => GrowingIO.setUserId(id),

  clearUserId: (): void => GrowingIO.clearUserId(),
};
