import type { Screen } from "@/uiKit";

/** Whether the phone keeps what nobody can sign in without. If not, the adviser hears why. */
export async function trySave(screen: Pick<Screen, "showToast">, storing: Promise<void>): Promise<boolean> {
  try {
    await storing;
    return true;
  } catch (error) {
    screen.showToast(error instanceof Error ? error.message : "");
    return false;
  }
}
