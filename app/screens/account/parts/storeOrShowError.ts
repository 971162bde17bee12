import type { Screen } from "@/uiKit";

/** Waits until data that the sign-in needs have been stored. If that fails, shows the error and returns false. */
export async function storeOrShowError(screen: Pick<Screen, "showToast">, storing: Promise<void>): Promise<boolean> {
  try {
    await storing;
    return true;
  } catch (error) {
    screen.showToast(error instanceof Error ? error.message : "");
    return false;
  }
}
