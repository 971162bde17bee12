import { element } from "./element";

/** The phone's own choice of one file. Answers nothing when the adviser gives up. */
export function chooseFile(settings: Partial<Pick<HTMLInputElement, "accept" | "capture">>): Promise<File | undefined> {
  return new Promise((resolve) => {
    const input = element("input", { type: "file", ...settings });
    input.addEventListener("change", () => resolve(input.files?.[0]));
    input.addEventListener("cancel", () => resolve(undefined));
    input.click();
  });
}
