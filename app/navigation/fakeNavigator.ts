import type { Navigator } from "./Navigator";

/** For the tests of a screen that stands alone, in front of nothing. */
export const fakeNavigator = (told: Partial<Navigator> = {}): Navigator =>
  ({
    isInFront: () => true,
    hasEnded: () => false,
    onEvent: () => () => {},
    setDrawerEnabled() {},
    setStyle() {},
    ...told,
  }) as Navigator;
