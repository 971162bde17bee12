import { describe, expect, it } from "vitest";
import { objectUtils } from "./objectUtils";

/** The arguments, and the expected result at the end. */
type Example = [...unknown[], unknown];

const examples: Partial<Record<keyof typeof objectUtils, Example[]>> = {
  isEmpty: [
    [null, true],
    [undefined, true],
    [Number.NaN, true],
    ["", true],
    [0, false],
    ["  ", false],
    [[], false],
  ],
  isPromise: [
    [Promise.resolve(), true],
    [() => {}, false],
    [{}, false],
    [null, false],
    ["then", false],
  ],
  trim: [["\u3000\u00a0 a b\t\n", "a b"]],
  replace: [
    ["13800138000", 3, "****", "138****8000"],
    ["abc", 5, "xy", "abcxy"],
    ["abcdef", 1, "XY", "aXYdef"],
  ],
  strLen: [
    ["ab中", 4],
    ["😀", 4],
    ["abc", 3],
    ["", 0],
    [undefined, 0],
  ],
  getPureNumber: [
    ["100万元", "100"],
    ["", null],
    [undefined, null],
  ],
  getPureStr: [
    ["100.5万元", "万元"],
    ["", null],
  ],

  base64Encode: [["\0\xff~", "AP9+"]],
  base64Decode: [["AP9+", "\0\xff~"]],
  md5: [
    ["", "d41d8cd98f00b204e9800998ecf8427e"],
    ["abc", "900150983cd24fb0d6963f7d28e17f72"],
  ],

  isPhone: [
    ["13800138000", true],
    [13800138000, true],
    ["12800138000", false],
    ["1380013800", false],
    ["13800138000\n", false],
  ],
  isEmail: [
    ["a@b.cn", true],
    ["a@bcd", true],
    ["a@bc", false],
    ["a@b", false],
    ["@b.cn", false],
    ["a b@c.cn", false],
  ],
  isTel: [
    ["(021)12345678", true],
    ["021-1234567", true],
    [" 1234567", true],
    ["021-123456", false],
    ["0211234567x", false],
  ],
  isPassword: [
    ["123456", false],
    ["abcdef", false],
    ["abc123", true],
    ["abc1234567890123456", false],
    ["abc 123", false],
  ],

  retainedSignificantDecimal: [
    ["1.500", "1.5"],
    ["2.000", "2"],
    ["2.", "2"],
    ["0.0", "0"],
    ["10.10", "10.1"],
    ["1.05", "1.05"],
    ["100", "100"],
    ["1.50%", "1.50%"],
  ],
  formatUnit: [
    [{ unit: 1 }, "元"],
    [{ unit: 2 }, "万元"],
    [{ unit: 3, currency: 2 }, "万美元"],
    [{ unit: "2" }, "元"],
    [{}, "元"],
  ],
  getAmount: [
    [undefined, ""],
    [0, ""],
    [Number.NaN, ""],
    [9999, "9999元"],
    [12.5, "12.5元"],
    [-20000, "-20000元"],
    [10000, "1万元"],
    [23456, "2.3456万元"],
    [120000, "12万元"],
    [23456.78, "2.3457万元"],
    ["23456", "2.3456万元"],
    [50000, "美元", "5万美元"],
  ],

  removeEmojis: [
    ["中文 abc #1*", "中文 abc #1*"],
    ["a😀b👍🏽c👨‍👩‍👧d🇨🇳", "abcd"],
    ["1\ufe0f\u20e3", ""],
    ["1\u20e3", "1\u20e3"],
    ["©", "©"],
    ["🥱", "🥱"],
    ["©\ufe0f", ""],
    ["\u{1f600}\ufe0f", "\ufe0f"],
    ["", ""],
    [undefined, undefined],
  ],

  isEmojiMsgText: [
    ["[微笑]", true],
    ["[OK]", true],
    ["[ok]", false],
    ["[微笑 ]", false],
    ["[微笑]x", false],
  ],
  isLinkMsgText: [
    ["http://a", false],
    ["HTTPS://ab", true],
    ["https://ab 中文", true],
    ["see http://ab", false],
  ],
  isImgMsgText: [
    ["[!x]", true],
    ["[!]", false],
    ["[!x] ", false],
  ],
  imgAddressOf: [["[!https://ab/c.png!small]", "https://ab/c.png!small"]],
  isActionEvent: [
    ["看[产品](action://product/1)", true],
    ["[a\n[b](c)", true],
    ["[](x)", false],
    ["[a]()", false],
    ["[a](b) ", false],
    ["a](b)", false],
    ["[]](b)", true],
  ],
};

describe.each(Object.entries(examples))("%s", (name, rows) => {
  const operation = objectUtils[name as keyof typeof objectUtils] as (...args: unknown[]) => unknown;
  it.each(rows.map((row) => [row.slice(0, -1), row.at(-1)]))("of %j gives %j", (args, result) => {
    expect(operation(...(args as unknown[]))).toBe(result);
  });
});
