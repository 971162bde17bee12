import type { CardConfig } from "../../engine/CardConfig";

/** A tab's title as the page describes it, or the usual one. */
export const tabTitle = ({ titles = [] }: CardConfig, key: string, usual: string) => titles.findLast(({ id }) => id === key)?.text || usual;
