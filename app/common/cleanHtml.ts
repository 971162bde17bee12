import type { Config } from "dompurify";

/** The address of the video player in WeChat's articles. All other frames are removed. */
const playerAddress = /^https:\/\/v\.qq\.com\/(txp\/)?iframe\//;

const controls = ["button", "select", "textarea", "datalist"];

const rules = {
  ADD_TAGS: ["iframe"],
  ADD_ATTR: ["allowfullscreen"],
  FORBID_TAGS: ["style", "dialog", "form", "fieldset", "input", "option", "optgroup", ...controls],
  ADD_FORBID_CONTENTS: controls,
  RETURN_DOM: true,
} satisfies Config;

/**
 * Returns the text, pictures and videos of any HTML. Removes scripts, forms and most styles that could change the page
 * around the HTML. Some of these styles remain, so the caller must draw the result within an element with
 * `contain: paint`.
 */
export async function cleanHtml(html: string): Promise<string> {
  const { default: purifier } = await import("dompurify");
  const content = purifier.sanitize(html, rules);
  if (!content) return "";
  for (const frame of content.querySelectorAll("iframe")) {
    if (!playerAddress.test(frame.src)) frame.remove();
    // A script for lazy loading would replace the checked `src` with the address in `data-src`.
    delete frame.dataset.src;
  }
  for (const { style } of content.querySelectorAll<HTMLElement>("[style]")) {
    // Removes `fixed` and `absolute`, which could cover the page, and `var(…)`, which could stand for them.
    if (!/^(static|relative|sticky)?$/.test(style.position)) style.position = "";
  }
  // WeChat returns its pictures only to requests without a referrer.
  for (const picture of content.querySelectorAll("img")) picture.setAttribute("referrerpolicy", "no-referrer");
  return content.innerHTML;
}
