import { element } from "../element";

type Settings = Partial<Pick<HTMLInputElement, "accept" | "capture" | "multiple">>;

/** Opens the phone's dialog for one file. Returns undefined if the adviser cancels. */
export const chooseFile = async (settings: Settings): Promise<File | undefined> => (await chooseFiles(settings))[0];

/** Holds the input of the open dialog. Without a reference, Safari deletes the input, and its events are lost. */
const open = new Set<HTMLInputElement>();

/** Returns an empty list if the adviser cancels. */
export function chooseFiles(settings: Settings): Promise<File[]> {
  return new Promise((resolve) => {
    const input = element("input", { type: "file", ...settings });
    input.addEventListener("change", () => resolve([...(input.files ?? [])]));
    input.addEventListener("cancel", () => resolve([]));
    open.clear();
    open.add(input);
    input.click();
  });
}
