import { deviceEvents } from "@/native/deviceEvents";
import type { TransferTask } from "./DownloadQueue";

interface DownloadEvents {
  /** At most once a second. Both count the whole file. */
  progress: { received: number; total: number; handler: TransferTask };
  /** `data` is the path of the finished file. */
  done: { res: { data: string } };
  cancel: undefined;
}

/** What a transfer tells the screens, by the media address as the transfer was given it. */
export const downloadProgressEvents = {
  /** Returns a function that removes the listener. */
  on<Name extends keyof DownloadEvents>(address: string, name: Name, handler: (payload: DownloadEvents[Name]) => void): () => void {
    return deviceEvents.on(address + name, (payload) => handler(payload as DownloadEvents[Name]));
  },

  emit<Name extends keyof DownloadEvents>(address: string, name: Name, payload: DownloadEvents[Name]): void {
    deviceEvents.emit(address + name, payload);
  },
};
