/*
 * Tests in a real browser what `cleanHtml` leaves of an article, and whether an article can cover
 * other parts of the page for customers. One app and one page serve all tests, because nothing but
 * the contents of the page changes between them. The last test leaves the test page for another
 * address, so tests that call `cleanHtml` have to run before it.
 */
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, it } from "vitest";
import { App } from "./support/App";

/**
 * Only tells the compiler about the name. The function exists in the browser, where the callbacks
 * of `page.evaluate` run, and not in this process.
 */
declare const cleanHtml: (html: string) => Promise<string>;

let app: App;
let page: Page;

beforeAll(async () => {
  app = await App.start();
  page = app.page;
  await page.goto(`${app.address}/tests/look/index.html?clean`);
  // The page adds the function by a script, which may still be loading when `goto` returns.
  await page.waitForFunction(() => "cleanHtml" in window);
  // Prevents requests to the real video site.
  await page.route(/qq\.com/, (route) => route.abort());
});
afterAll(() => app.close());

const player = "https://v.qq.com/txp/iframe/player.html?vid=x1";

// These tests need a real browser. The simulated page of the unit tests parses HTML differently and lets scripts through.
it.each([
  ["text with styles", `<h2>标题</h2><p style="color: red;">正文 <b>1 &lt; 2</b></p>`, undefined],
  ["a picture", `<img src="/a.png" alt="图" onerror="ran = 1">`, `<img src="/a.png" alt="图" referrerpolicy="no-referrer">`],
  ["the video player", `<iframe src="${player}" allowfullscreen=""></iframe>`, undefined],
  ["a video", `<video src="/a.mp4" controls=""></video>`, undefined],
  ["other frames", `一<iframe src="/"></iframe><iframe srcdoc="<script>parent.ran = 1</script>"></iframe>二`, "一二"],
  ["a frame that only begins like the player", `<iframe src="https://v.qq.com.example/iframe/"></iframe>`, ""],
  [
    "a video player with a second address",
    `<iframe src="${player}" data-src="https://example.com/"></iframe>`,
    `<iframe src="${player}"></iframe>`,
  ],
  ["elements that cover the page", `<dialog open><p style="position: fixed; color: red;">一</p></dialog>`, `<p style="color: red;">一</p>`],
  ["elements that cover the page by a CSS variable", `<p style="--p: fixed; position: var(--p);">一</p>`, `<p style="--p: fixed;">一</p>`],
  ["scripts", `一<script>ran = 1</script><svg><script>ran = 1</script></svg>二`, "一<svg></svg>二"],
  ["event handlers and links with scripts", `<a href="javascript:ran = 1" onclick="ran = 1">去看看</a>`, "<a>去看看</a>"],
  ["styles", `一<style>body { display: none }</style><link rel="stylesheet" href="/a.css">二`, "一二"],
  ["forms with texts", `<form action="/x"><p>留下电话</p><input name="a"><button>提交</button></form>`, "<p>留下电话</p>"],
  [
    "text that becomes a script when it is parsed again",
    `<math><mtext><table><mglyph><style><img src=x onerror="ran = 1">`,
    "<math><mtext><table></table></mtext></math>",
  ],
])("keeps only the safe parts of %s", async (_, html, clean = html) => {
  // An assignment has the value of its right side, so this returns the cleaned text itself and not
  // what the browser makes of it. A case without a third value expects its HTML back unchanged, by
  // the default of `clean`.
  expect(await page.evaluate(async (text) => (document.body.innerHTML = await cleanHtml(text)), html)).toBe(clean);
  // The scripts in the cases set a global variable `ran`. As the page is shared, a script that ran
  // in one case would make the later ones fail as well.
  expect(await page.evaluate(() => "ran" in window)).toBe(false);
});

it("prevents an article from covering other parts of the customers' page", async () => {
  // Reads the settings while the test page is still open, because they contain the address to go
  // to.
  const settings = await page.evaluate(() => document.getElementById("build-config")!.textContent);
  const { domain } = JSON.parse(settings!) as { domain: { baseH5: string } };
  await page.goto(`${domain.baseH5}/share/assistant?value=273010`);
  // Puts the styled text into the article, in place of the previous one, and looks at a point 5
  // pixels inside the adviser's card. If the card or a part of it is there, it isn't covered. A
  // card that was pushed out of the window counts as covered, because there is no element at that
  // point.
  const covers = (style: string) =>
    page.evaluate((text) => {
      document.querySelector(".article")!.innerHTML = text;
      const card = document.querySelector(".adviser")!;
      const { left, top } = card.getBoundingClientRect();
      return !card.contains(document.elementFromPoint(left + 5, top + 5));
    }, `<p style="${style}; z-index: 9">一</p>`);
  // The page gets the article without `cleanHtml`, because articles may have been uploaded without it.
  for (const style of [
    "position: fixed; inset: 0",
    "position: absolute; inset: 0",
    "margin-top: -3000px; height: 6000px",
    "position: relative; top: -2000px; height: 4000px",
    "transform: scale(99)",
  ])
    expect([style, await covers(style)]).toEqual([style, false]);
});
