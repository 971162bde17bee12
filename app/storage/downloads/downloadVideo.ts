import { delay } from "@/common/delay";
import { askToDownload } from "./checkConnectionStatus";
import { downloadMedia } from "./downloadMedia";

/** Checks the network, then calls `downloadMedia`. Calls `onCancel` instead if there is no network or the adviser declines. */
export async function downloadVideo(...args: [...transfer: Parameters<typeof downloadMedia>, onCancel?: () => void]): Promise<void> {
  const [address, path, onProgress, onTask, onBegin, withEvents, onStatus, onCancel] = args;
  const answer = await askToDownload();
  if (answer === "declined") return onCancel?.();
  const transfer = () => downloadMedia(address, path, onProgress, onTask, onBegin, withEvents, onStatus);
  await (answer === "confirmed" ? delay(transfer, 500).promise : transfer());
}
