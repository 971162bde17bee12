// @vitest-environment node
import "../chinaTime";
import { expect, it } from "vitest";
import { calendarOf } from "./calendar";
import { seedChats } from "./chats";

it("writes chats by day and in the order of the lines' ids, at any time of the year", () => {
  for (const now of [new Date(2026, 2, 1, 0, 1), new Date(2026, 11, 24, 23, 59)]) {
    const lines = seedChats(calendarOf(now.getTime())).flatMap((chat) => chat.lines);
    const times = lines.toSorted((a, b) => a.id - b.id).map(({ time }) => time);
    expect(times).toEqual(times.toSorted((a, b) => a - b));
    expect(times.at(-1)).toBeLessThan(now.getTime());
    expect(times.map((time) => new Date(time).getHours()).filter((hour) => hour < 8 || hour > 21)).toEqual([]);
  }
});
