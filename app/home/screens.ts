/*
 * Connects the screen names of the home area with their components and declares the parameters
 * that they accept. The four tab screens come from one factory, `cardTab`, and differ in the
 * section name that they pass to it.
 */
import { screenName } from "@/common/screenName";
import type { TabProps } from "@/common/tabModel";
import { defineScreens } from "@/navigation/defineScreens";
import { LeftDrawer } from "@/screen/LeftDrawer/LeftDrawer";
import { Applications } from "./Applications/Applications";
import { cardTab } from "./CardTab/CardTab";
import { CategoryMessages, type CategoryMessagesParams } from "./CategoryMessages/CategoryMessages";
import { MessageList } from "./MessageList/MessageList";
import { Splash } from "./Splash/Splash";

export { loadTabbar } from "./loadTabbar";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * Partial, because an action link opens a tab's screen without parameters: `tabRoute` sets no
     * `subscribe`, so `targetOf` ends up with an empty object as the props.
     */
    [screenName.HOME]: Partial<TabProps>;
    [screenName.SERVICE_SERVICE]: Partial<TabProps>;
    [screenName.STUDIO_STUDIO]: Partial<TabProps>;
    [screenName.COLLEGE_COLLEGE]: Partial<TabProps>;
    [screenName.APPLICATIONS]: {};
    [screenName.SPLASH]: {};
    [screenName.MESSAGELIST]: {};
    [screenName.APPOINTMENTSLIST]: CategoryMessagesParams;
  }
}

export const screens = defineScreens<"home">({
  [screenName.HOME]: cardTab("home"),
  [screenName.SERVICE_SERVICE]: cardTab("service"),
  [screenName.STUDIO_STUDIO]: cardTab("studio"),
  [screenName.COLLEGE_COLLEGE]: cardTab("college"),
  [screenName.APPLICATIONS]: Applications,
  [screenName.SPLASH]: Splash,
  [screenName.MESSAGELIST]: MessageList,
  [screenName.APPOINTMENTSLIST]: CategoryMessages,
  [screenName.DRAWER_LEFT]: LeftDrawer,
});
