import { delay } from "@/common/delay";
import { askToDownload } from "./checkConnectionStatus";
import { downloadFile } from "./downloadFile";

/** Checks the network, then calls `downloadFile`. Calls `onCancel` instead if there is no network or the adviser declines. */
export async function downloadVideo(...args: [...transfer: Parameters<typeof downloadFile>, onCancel?: () => void]): Promise<void> {
  const [address, path, onProgress, onTask, onBegin, withEvents, onStatus, onCancel] = args;
  const answer = await askToDownload();
  if (answer === "declined") return onCancel?.();
  const transfer = () => downloadFile(address, path, onProgress, onTask, onBegin, withEvents, onStatus);
  await (answer === "confirmed" ? delay(transfer, 500).promise : transfer());
}
