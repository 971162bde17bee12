/** Texts that come from a missing value or a value of another type. */
const oddText = /undefined|NaN|Invalid Date|\[object \w+\]|\bnull\b/;

const busy = "#frame[data-moving], [aria-busy=true], [aria-label=加载中]";

/** Loading views only count in a browser, because pictures and videos never load in the simulated page. */
const hasBrowser = !("happyDOM" in window);

export const isBusy = () => hasBrowser && document.querySelector(busy) !== null;

/** Returns what is wrong with the open screen. Call it when the screen should be idle: if it still loads, that is reported, too. */
export function faultsInSight(): string[] {
  const frame = document.getElementById("frame")!;
  // The error that has caused the crash is reported separately.
  if (frame.querySelector(".crashed")) return [];
  const faults = isBusy() ? ["loads for ever"] : [];
  const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  // The headers of cards belong to the body.
  const isInHeader = (element: Element) => element.closest("header")?.closest("article, section") === null;
  const isInBody = (element: Element) =>
    !isInHeader(element) && !element.closest("[role=tablist], [aria-hidden=true], .adm-pull-to-refresh-head");
  // Buttons with a label count, because pictures don't load without a browser.
  const pictures = [...frame.querySelectorAll("img, svg, canvas, iframe, video, input, textarea, button[aria-label]")];
  // A message counts as content, because the screen may close right after it.
  const hasMessage = document.querySelector("body > output > *") !== null;
  let isEmpty = !hasMessage && !pictures.some((picture) => isInBody(picture) && isSeen(picture));
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    const words = text.nodeValue!.trim();
    if (!words || text.parentElement!.closest("script, style") || !isSeen(text.parentElement!)) continue;
    if (isInBody(text.parentElement!)) isEmpty = false;
    if (oddText.test(words)) faults.push(`says "${words.slice(0, 40)}"`);
  }
  for (const { value } of frame.querySelectorAll<HTMLInputElement>("input, textarea")) {
    if (oddText.test(value)) faults.push(`has "${value.slice(0, 40)}" filled in`);
  }
  return isEmpty ? [...faults, "empty body"] : faults;
}
