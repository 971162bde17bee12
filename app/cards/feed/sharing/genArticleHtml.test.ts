/*
 * Renders a page into a detached element and checks that markup in the plain fields arrives as
 * text, while the description keeps its tags.
 */
import { expect, it } from "vitest";
import { genArticleHtml } from "./genArticleHtml";

it("escapes everything except the body", () => {
  const page = document.createElement("div");
  page.innerHTML = genArticleHtml({
    title: "收益 < 2% & <img src=x onerror=alert(1)>",
    summary: `"三句话" > 一本书`,
    datePosted: "2026-01-05",
    description: "<p>先分<b>三份</b></p>",
    attribute: { author: { name: "<b>陈</b>" } },
  });
  const textOf = (name: string) => page.querySelector(name)?.textContent;
  expect(textOf(".detail_title")).toBe("收益 < 2% & <img src=x onerror=alert(1)>");
  expect(textOf(".detail_source")).toBe("<b>陈</b>");
  expect(page.querySelector("meta[name=description]")?.getAttribute("content")).toBe(`"三句话" > 一本书`);
  expect(textOf(".detail_description b")).toBe("三份");
  // The title contains an `<img>` tag, so finding an element here would mean that it was parsed as
  // markup.
  expect(page.querySelector("img")).toBeNull();
});
