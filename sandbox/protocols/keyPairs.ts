/** The key pairs that sign the app's calls to the gateway. The app gets them in its settings. */
export const keyPairs = {
  platform: { appKey: "tavx", secret: "402917" },
  openApi: { appKey: "7031", secret: "586240" },
};
