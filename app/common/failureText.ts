/** The error messages of browsers, proxies and the app's own timeout, and the texts that the adviser sees instead. */
const meanings: [RegExp, string][] = [
  [/^TIMEOUT$/, "服务器响应超时，请稍后再试"],
  [
    /^(Failed to fetch|Load failed|NetworkError|Network request failed|The (network|Internet) connection|Importing a module|Error loading dyn)/i,
    "网络连接失败，请检查网络后重试",
  ],
  [/^(Bad Gateway|Service (Temporarily )?Unavailable|Gateway Time-?out|Not Implemented|Insufficient Storage)$/i, "服务器繁忙，请稍后再试"],
  [/^(Unexpected|Expected|Bad) .*JSON|^JSON(\.parse| Parse error):/s, "服务器返回的数据有误，请稍后再试"],
];

/** Replaces technical error messages with texts that say what happened and what to do. The server's own messages stay unchanged. */
export function failureText(msg = ""): string {
  return meanings.find(([pattern]) => pattern.test(msg))?.[1] ?? msg;
}
