import { screenName } from "@/common/screenName";
import type { TabProps } from "@/common/tabModel";
import { defineScreens } from "@/navigation/defineScreens";
import { OlderHome } from "./OlderHome";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.DISCOVERY_DISCOVERY]: Partial<TabProps>;
  }
}

export const screens = defineScreens<"olderHome">({
  [screenName.DISCOVERY_DISCOVERY]: OlderHome,
});
