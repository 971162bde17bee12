import type { CardConfig } from "../../engine/CardConfig";

/** Returns the tab's title from the page's configuration, or the fallback. */
export const tabTitle = ({ titles = [] }: CardConfig, key: string, fallback: string) =>
  titles.findLast(({ id }) => id === key)?.text || fallback;
