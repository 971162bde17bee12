import { showShareDialog, type ShareDialogTexts } from "./shareDialog";
import { shareSheet, type Outcome } from "./shareSheet";
import type { SystemShareContent } from "./SystemShareContent";

/**
 * Opens the phone's share sheet. Browsers allow that only shortly after a tap, and preparing a share takes time. If they
 * refuse, a dialog shows what is shared, and its button opens the sheet.
 */
export async function openShareSheet(content: SystemShareContent, dialogTexts: ShareDialogTexts): Promise<Outcome> {
  const outcome = await shareSheet.open(content);
  if (outcome !== "refused") return outcome;
  return (await showShareDialog(content, dialogTexts)) ? shareSheet.open(content) : "cancelled";
}
