/** The path of the insurance service's calls. */
export const insurancePath = "/ins";
/** The path that returns the text of a WeChat article. */
export const relayPath = "/relay/article";
