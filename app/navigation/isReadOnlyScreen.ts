import { screenName, type ScreenName } from "@/common/screenName";

/** Only those that can lead to a reservation, after which they close. */
const readOnlyScreens = new Set<ScreenName>([
  screenName.SEARCH,
  screenName.SEARCH_LIST,
  screenName.INVESTOR_DETAIL,
  screenName.STRATEGY_LIST,
  screenName.STRATEGY_DETAIL,
  screenName.SERVICE_LIST,
  screenName.SERVICE_DETAIL,
  screenName.SERVICE_V2_DETAIL,
]);

/** Whether a screen has no input that closing it would lose. */
export const isReadOnlyScreen = ({ name }: { name: ScreenName }) => readOnlyScreens.has(name);
