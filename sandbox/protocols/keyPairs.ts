/** What the gateway knows its callers by. The page that brings the app carries the same pairs. */
export const keyPairs = {
  platform: { appKey: "tavx", secret: "402917" },
  openApi: { appKey: "7031", secret: "586240" },
};
