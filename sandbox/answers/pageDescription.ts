import type { Origins } from "../http/origins";

/** How the enterprise has laid out its pages. Without a tab bar and without pages the app keeps its own. */
export function pageDescription({ pages }: Origins) {
  return {
    constant: { urlPrefix: { assets: `${pages}/template` } },
    screen: {},
  };
}
