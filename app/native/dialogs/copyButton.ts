import { clipboard } from "../clipboard";
import { element } from "../element";

/** Puts a text on the clipboard, and says whether it is there. */
export function copyButton(name: string, text: string): HTMLButtonElement {
  const copy = element("button", { type: "button", textContent: name });
  copy.addEventListener("click", async () => {
    copy.textContent = (await clipboard.setString(text)) ? "已复制" : "复制失败";
  });
  return copy;
}
