import { DeviceModule } from "@/native/DeviceModule";
import { api } from "@/net/api";
import { showToast } from "../services/toastPlace";
import { offerUpdate } from "./offerUpdate";
import { shouldUpdate } from "./shouldUpdate";

let running: Promise<string | undefined> | undefined;

/** Offers a newer version of the app, once for all who ask at the same time. Answers why it can't be told, if so. */
export function checkForUpdate(): Promise<string | undefined> {
  running ??= look().finally(() => (running = undefined));
  return running;
}

async function look(): Promise<string | undefined> {
  const { success, msg, data } = await api.checkVersion({});
  if (!success) return msg ?? "";
  if (data && shouldUpdate(DeviceModule.version, data.version)) offerUpdate(data, { showToast, exitApp: () => DeviceModule.exit() });
  return undefined;
}
