import { delay } from "@/common/delay";
import { askToDownload } from "./checkConnectionStatus";
import { downloadMedia } from "./downloadMedia";

/** `downloadMedia` after a look at the network; `onCancel` comes when there is none or the adviser declines. */
export async function downloadVideo(...args: [...transfer: Parameters<typeof downloadMedia>, onCancel?: () => void]): Promise<void> {
  const [address, path, onProgress, onTask, onBegin, withEvents, onStatus, onCancel] = args;
  const answer = await askToDownload();
  if (answer === "declined") return onCancel?.();
  const transfer = () => downloadMedia(address, path, onProgress, onTask, onBegin, withEvents, onStatus);
  await (answer === "confirmed" ? delay(transfer, 500).promise : transfer());
}
