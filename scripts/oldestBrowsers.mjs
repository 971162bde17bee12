/** The oldest browsers that the app supports, also as web views of other apps. README.md names them, too. */
export const oldestBrowsers = { chrome: "111", safari: "16.4" };
