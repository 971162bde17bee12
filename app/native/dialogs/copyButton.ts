import { clipboard } from "../clipboard";
import { element } from "../element";

/** Creates a button that copies a text and then shows whether that has succeeded. */
export function copyButton(name: string, text: string): HTMLButtonElement {
  const copy = element("button", { type: "button", textContent: name });
  copy.addEventListener("click", async () => {
    copy.textContent = (await clipboard.setString(text)) ? "已复制" : "复制失败";
  });
  return copy;
}
