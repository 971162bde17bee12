import { element } from "../element";

type Settings = Partial<Pick<HTMLInputElement, "accept" | "capture" | "multiple">>;

/** The phone's own choice of one file. Answers nothing when the adviser gives up. */
export const chooseFile = async (settings: Settings): Promise<File | undefined> => (await chooseFiles(settings))[0];

/** The field of the open choice. Safari sweeps away one that nothing holds, and then nobody hears what was chosen. */
const open = new Set<HTMLInputElement>();

/** With `multiple` the adviser may choose as many as they like. */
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
