import { expect, it, vi } from "vitest";
import { overviewText } from "./overviewText";

it("numbers the lines below the day, also beyond the signs that there are", () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5) });
  const lines = overviewText(Array.from({ length: 22 }, (_, id) => ({ id, title: id === 1 ? undefined : "新闻" }))).split("\n");
  expect(lines.slice(0, 4)).toEqual(["03月05日 一眼打尽全球财经 ", "❶新闻", "❷", "❸新闻"]);
  expect(lines.slice(11)).toEqual(["⓫新闻", ...Array.from("⓬⓭⓮⓯⓰⓱⓲⓳⓴", (sign) => `${sign}新闻`), "21新闻", "22新闻", ""]);
});
