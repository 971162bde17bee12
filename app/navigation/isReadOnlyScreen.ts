import { screenName, type ScreenName } from "@/common/screenName";

/** The read-only screens from which a reservation can be opened. They close after the reservation. Other screens needn't be listed. */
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

/** Returns true if the screen can be closed without losing input. */
export const isReadOnlyScreen = ({ name }: { name: ScreenName }) => readOnlyScreens.has(name);
