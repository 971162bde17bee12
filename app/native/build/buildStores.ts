/*
 * Names that the page and the service worker share. Either of them may be of an older build, so the values must never change.
 */

/** The address of the app's page, which is also the page's name in every store. */
export const PAGE = "/";

/** The folder of all other files of a build. Their names change with their content. */
export const FILES = "/assets/";

/** The store of the page with which the app starts. */
export const START = "start";

/** The store of a new page that hasn't started yet. The worker returns it only once, to a request with `TRY_NEXT`. */
export const NEXT = "next";

export const TRY_NEXT = "?next";

/** Returns the name of the store for all files of a build. */
export const storeOf = (commitId: string): string => `build ${commitId}`;

/**
 * The field that holds the push message of a tapped notice in what the worker sends to an open page. If none is open, the
 * message is put into the store of the same name.
 */
export const TAPPED_NOTICE = "openedNotice";
