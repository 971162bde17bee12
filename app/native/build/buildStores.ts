/*
 * What the page and the worker that hands out kept builds agree on. Each may be older than the other, so what
 * is said here stays as it is.
 */

/** The address of the app's page, which is also the page's name in every store. */
export const PAGE = "/";

/** All other files of a build lie here, and their names change with their content. */
export const FILES = "/assets/";

/** Holds the page that the app starts with. */
export const START = "start";

/** Holds the page of a build that has yet to show that it works. It is handed out once, to who asks with `TRY_NEXT`. */
export const NEXT = "next";

export const TRY_NEXT = "?next";

/** Holds a whole build. */
export const storeOf = (commitId: string): string => `build ${commitId}`;

/**
 * The field that holds the push message of a tapped notice in what the worker sends to an open page. If none is open, the
 * message is put into the store of the same name.
 */
export const TAPPED_NOTICE = "openedNotice";
