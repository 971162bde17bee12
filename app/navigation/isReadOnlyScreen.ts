import { screenName, type ScreenName } from "@/common/screenName";

/**
 * The read-only screens from which a reservation can be opened. After the reservation, `dismissAllModals` closes them. A modal with
 * several screens stays open if any of them isn't listed here, because that screen may be a form.
 */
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
