/** What no adviser should read: a missing value, or one of another type. */
const oddText = /undefined|NaN|Invalid Date|\[object \w+\]|\bnull\b/;

const busy = "#frame[data-moving], [aria-busy=true], [aria-label=加载中]";

/** Without a browser nobody waits for pictures and films, which never come. */
const hasBrowser = !("happyDOM" in window);

export const isBusy = () => hasBrowser && document.querySelector(busy) !== null;

/** What is wrong with the open screen, once it has come to rest. */
export function faultsInSight(): string[] {
  const frame = document.getElementById("frame")!;
  // What has crashed is told with its error.
  if (frame.querySelector(".crashed")) return [];
  const faults = isBusy() ? ["loads for ever"] : [];
  const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const isInBody = (element: Element) => !element.closest("header, [role=tablist], [aria-hidden=true]");
  const pictures = [...frame.querySelectorAll("img, svg, canvas, iframe, video, input, textarea")];
  // A message counts, too: the screen may close right after it.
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
