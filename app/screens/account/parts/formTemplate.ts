import { loadLogin } from "@/store/pageDescription";

/** The looks of the forms before the sign-in. The second has a large title and no pictures. */
export type FormTemplate = "template1" | "template2";

/** The one that the enterprise has chosen; a name that nobody knows gives the first. */
export async function loadFormTemplate(): Promise<FormTemplate> {
  const { config } = await loadLogin();
  return config?.template === "template2" ? "template2" : "template1";
}
