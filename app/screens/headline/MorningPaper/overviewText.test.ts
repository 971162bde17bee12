import { expect, it } from "vitest";
import { overviewText } from "./overviewText";

it("numbers the lines below the day, with plain digits after the twentieth", () => {
  // 22 items go two past the twenty signs, and the second has no title.
  const items = Array.from({ length: 22 }, (_, id) => ({ id, title: id === 1 ? undefined : "新闻" }));
  const lines = overviewText(items, "2026-03-05").split("\n");
  expect(lines.slice(0, 4)).toEqual(["03月05日 一眼打尽全球财经 ", "❶新闻", "❷", "❸新闻"]);
  expect(lines.slice(11)).toEqual(["⓫新闻", ...Array.from("⓬⓭⓮⓯⓰⓱⓲⓳⓴", (sign) => `${sign}新闻`), "21新闻", "22新闻", ""]);
});
