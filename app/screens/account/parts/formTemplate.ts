import { loadLogin } from "@/store/ConfigManager";

/** The looks of the forms before the sign-in. `template2` has a large title and no icons. */
export type FormTemplate = "template1" | "template2";

/** Loads the look that the enterprise has chosen. Unknown names count as `template1`. */
export async function loadFormTemplate(): Promise<FormTemplate> {
  const { config } = await loadLogin();
  return config?.template === "template2" ? "template2" : "template1";
}
