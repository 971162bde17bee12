import type { Unsubscribe } from "@/native/createSignal";
import { deviceEvents } from "@/native/deviceEvents";
import type { TransferTask } from "./DownloadQueue";

interface DownloadEvents {
  /** Emitted about once a second. Both sizes refer to the whole file. */
  progress: { received: number; total: number; handler: TransferTask };
  /** `data` is the path of the finished file. */
  done: { res: { data: string } };
  cancel: undefined;
}

/** The events of running downloads, by the address that was passed to `downloadFile`. */
export const downloadProgressEvents = {
  on<Name extends keyof DownloadEvents>(address: string, name: Name, handler: (payload: DownloadEvents[Name]) => void): Unsubscribe {
    return deviceEvents.on(address + name, (payload) => handler(payload as DownloadEvents[Name]));
  },

  emit<Name extends keyof DownloadEvents>(address: string, name: Name, payload: DownloadEvents[Name]): void {
    deviceEvents.emit(address + name, payload);
  },
};
