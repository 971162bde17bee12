/** The calls of the insurance service. */
export const insurancePath = "/ins";
/** Returns the text of a WeChat article. */
export const relayPath = "/relay/article";
