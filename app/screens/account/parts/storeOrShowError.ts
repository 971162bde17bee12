import type { Screen } from "@/uiKit";

/** Waits until `storing` has finished. If it fails, shows the error and returns false. */
export async function storeOrShowError(screen: Pick<Screen, "showToast">, storing: Promise<void>): Promise<boolean> {
  try {
    await storing;
    return true;
  } catch (error) {
    screen.showToast(error instanceof Error ? error.message : "");
    return false;
  }
}
