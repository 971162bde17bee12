/*
 * Tests the functions behind a chat that need no page: splitting messages and notices into pieces,
 * choosing and wording time labels, and deleting the last character. They run mostly from tables
 * of an input and its expected result. One test feeds the splitters very long texts, to check both
 * the cut and the time they take.
 */
import { expect, it, vi } from "vitest";
import { MAX_CHAT_TEXT_LENGTH } from "@/common/MAX_CHAT_TEXT_LENGTH";
import { messagePieces } from "./messagePieces";
import { noticePieces } from "./noticePieces";
import { hasTimeLabel, timeLabel } from "./timeLabels";
import { withoutLastCharacter } from "./withoutLastCharacter";

const link = (content: string) => ({ type: "link", content });
const text = (content: string) => ({ type: "text", content });
const emotion = (content: string) => ({ type: "emotion", content });

it.each([
  ["", []],
  ["你好[微笑]", [text("你好"), emotion("[微笑]")]],
  ["[强][abc]", [emotion("[强]"), text("[abc]")]],
  ["看https://a.cn/b?c=1。谢谢", [text("看"), link("https://a.cn/b?c=1"), text("。谢谢")]],
  ["http://a.cn.", [link("http://a.cn.")]],
  ["HTTP://A.CN 你好[微笑]", [link("HTTP://A.CN 你好"), emotion("[微笑]")]],
  ["https://a", [text("https://a")]],
  ["javascript:alert(1)", [text("javascript:alert(1)")]],
  ["<b>[微笑", [text("<b>[微笑")]],
])("splits the message %j", (message, pieces) => {
  expect(messagePieces(message)).toEqual(pieces);
});

const normal = (title: string) => ({ type: "normal", title });
const action = (title: string, target: string) => ({ type: "action", title, action: target });

// The target runs up to the final bracket of the notice. In "基金（A))" the opening bracket is a
// full-width one, so the first ")" has no partner and belongs to the target.
it.each([
  ["", []],
  ["张三加入群聊", [normal("张三加入群聊")]],
  ["快去看看[查看](action://customer/list)", [normal("快去看看"), action("查看", "action://customer/list")]],
  ["[查看](action://a)", [action("查看", "action://a")]],
  ["[查看(3)](action://a)", [action("查看(3)", "action://a")]],
  ["[查看](action://a?title=基金(A)&id=1)", [action("查看", "action://a?title=基金(A)&id=1")]],
  ["[查看](action://a?title=基金（A))", [action("查看", "action://a?title=基金（A)")]],
  ["[VIP]客户群有新成员[查看](action://a)", [normal("[VIP]客户群有新成员"), action("查看", "action://a")]],
])("splits the notice %j", (notice, pieces) => {
  expect(noticePieces(notice)).toEqual(pieces);
});

// The reasons differ: text after the link, a second bracket after it, an empty title or target, no
// opening "[", or a line break in the title.
it.each(["[查看](action://a)吧", "[查看](action://a)吧(今天)", "[](action://a)", "[查看]()", "查看](a)", "[查\n看](a)", "](", ")"])(
  "leaves the notice %j as it is, since it doesn't end with a link",
  (notice) => expect(noticePieces(notice)).toEqual([normal(notice)]),
);

it("shortens texts that are longer than can be sent, and marks the cut", () => {
  const began = performance.now();
  // Openings such as "[a" and "((" never close, and give an expression very many places to start a
  // match.
  for (const part of ["好", "[", "[微笑]", "[a", "](", "[a](", "http://", "https://a!", "((", "[a](b("]) {
    const long = part.repeat(200_000);
    const messageTexts = messagePieces(long).map(({ content }) => content);
    const noticeTexts = noticePieces(`${long})`).map(({ title }) => title);
    // Put together, the pieces must give the text up to the limit and the mark "…", with nothing
    // lost or doubled in between.
    for (const shown of [messageTexts.join(""), noticeTexts.join("")]) expect(shown).toBe(`${long.slice(0, MAX_CHAT_TEXT_LENGTH)}…`);
    // Only the time counts here, so the result isn't checked.
    withoutLastCharacter(`${long.slice(0, MAX_CHAT_TEXT_LENGTH)}]`);
  }
  // Even slow machines need less time. With a regular expression that backtracks, it would take hours.
  expect(performance.now() - began).toBeLessThan(10_000);
});

// A gap of 5 minutes 59 seconds gives no label, one of 6 minutes does. An earlier, unreadable or
// missing time gives none either. Numbers and strings can be compared with each other.
it.each([
  ["2026-01-10 09:05:00", "2026-01-10 09:10:59", false],
  ["2026-01-10 09:05:00", "2026-01-10 09:11:00", true],
  ["2026-01-10 09:05:00", "2026-01-10 08:00:00", false],
  [Date.parse("2026-01-10T09:00:00+08:00"), "2026-01-10 10:00:00", true],
  ["2026-01-10 09:05:00", "昨天", false],
  [undefined, "2026-01-10 09:05:00", false],
])("after a row of %j, one of %j has a time label: %j", (before, createTime, isShown) => {
  // The message comes first and the one above it second, the reverse of the table's columns.
  expect(hasTimeLabel({ createTime }, { createTime: before })).toBe(isShown);
});

it("shows the time of the first row, with the date unless it is today", () => {
  // Months count from 0, so this is 11 January 2026, 12:01 local time.
  vi.useFakeTimers({ now: new Date(2026, 0, 11, 12, 1) });
  expect(hasTimeLabel({ createTime: Date.now() }, undefined)).toBe(true);
  // 23:59 was only about twelve hours ago, but on the day before, so it gets a date.
  const labels = [Date.now(), "2026-01-10 23:59:00", "2020-01-10 09:05:00", "昨天", undefined].map((createTime) =>
    timeLabel({ createTime }),
  );
  expect(labels).toEqual(["12:01", "2026年01月10日 23:59", "2020年01月10日 09:05", "", ""]);
});

// The family, the flag and the thumb with a skin tone each consist of several code points, but
// look like one character and go with one press.
it.each([
  ["", ""],
  ["你好", "你"],
  ["你好[微笑]", "你好"],
  ["你[微笑]x]", "你"],
  ["好]", "好]"],
  ["好[]", "好[]"],
  ["一家👨‍👩‍👧", "一家"],
  ["🇨🇳🇨🇳", "🇨🇳"],
  ["👍🏽", ""],
])("the delete key changes %j to %j", (before, after) => {
  expect(withoutLastCharacter(before)).toBe(after);
});
