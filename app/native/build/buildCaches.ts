/*
 * Names that the page and the service worker share. Either of them may be of an older build, so the values must never change.
 */

/** The address of the app's page, which is also the page's key in every cache. */
export const PAGE = "/";

/** The folder of all other files of a build. Their names change with their content. */
export const FILES = "/assets/";

/** The cache that contains the page with which the app starts. */
export const START_CACHE = "start";

/** The cache with a new page that hasn't started yet. The worker returns this page only once, to a request with `TRY_NEXT`. */
export const NEXT_CACHE = "next";

export const TRY_NEXT = "?next";

/** Returns the name of the cache with all files of a build. */
export const cacheNameOf = (commitId: string): string => `build ${commitId}`;

/**
 * The name under which the worker passes on the push message of a tapped notification. If the app is open, this is a field of
 * the data posted to its page. If not, it is the cache that stores the message until the app has started.
 */
export const TAPPED_NOTIFICATION = "openedNotice";
