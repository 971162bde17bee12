import type { Config } from "dompurify";

/** The video player of WeChat's articles. No other frame belongs to an article. */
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
 * What may be shown of HTML from anywhere: its text, pictures and videos. Nothing of it runs, sends a form or changes how
 * the page around it looks. Styles know countless ways out of their place: whoever draws it puts `contain: paint` around it.
 */
export async function cleanHtml(html: string): Promise<string> {
  const { default: purifier } = await import("dompurify");
  const content = purifier.sanitize(html, rules);
  if (!content) return "";
  for (const frame of content.querySelectorAll("iframe")) {
    if (!playerAddress.test(frame.src)) frame.remove();
    // Pages that load late what is in an article would take this address in its place.
    delete frame.dataset.src;
  }
  for (const { style } of content.querySelectorAll<HTMLElement>("[style]")) {
    // Others lie over the page, as may one that stands in a variable.
    if (!/^(static|relative|sticky)?$/.test(style.position)) style.position = "";
  }
  // WeChat gives its pictures only to pages that don't say who they are.
  for (const picture of content.querySelectorAll("img")) picture.setAttribute("referrerpolicy", "no-referrer");
  return content.innerHTML;
}
