import { enumType } from "@/common/enumType";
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

const { CONSULTING_SERVICE } = enumType.MessageType;

export const screens = defineScreens<"home">({
  [screenName.HOME]: { component: cardTab("home"), example: {} },
  [screenName.SERVICE_SERVICE]: { component: cardTab("service"), example: {} },
  [screenName.STUDIO_STUDIO]: { component: cardTab("studio"), example: {} },
  [screenName.COLLEGE_COLLEGE]: { component: cardTab("college"), example: {} },
  [screenName.APPLICATIONS]: { component: Applications, example: {} },
  [screenName.SPLASH]: { component: Splash, example: {} },
  [screenName.MESSAGELIST]: { component: MessageList, example: {} },
  [screenName.APPOINTMENTSLIST]: { component: CategoryMessages, example: { remindType: CONSULTING_SERVICE, title: "咨询服务预约" } },
  [screenName.DRAWER_LEFT]: { component: LeftDrawer, example: {} },
});
