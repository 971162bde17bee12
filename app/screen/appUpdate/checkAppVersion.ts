import { env } from "@/common/env";
import { DeviceModule } from "@/native/DeviceModule";
import { api } from "@/net/api";
import { showToast } from "../services/showToast";
import { offerNewVersion } from "./offerNewVersion";
import { shouldUpdate } from "./shouldUpdate";

let running: Promise<string | undefined> | undefined;

/**
 * Looks for a newer version of the app and offers it. Simultaneous calls share one check. If the check fails, returns the
 * error message, which may be empty.
 */
export function checkAppVersion(): Promise<string | undefined> {
  running ??= check().finally(() => (running = undefined));
  return running;
}

async function check(): Promise<string | undefined> {
  const { success, msg, data } = await api.checkVersion({});
  if (!success) return msg ?? "";
  if (data && shouldUpdate(env.version, data.version)) offerNewVersion(data, { showToast, exitApp: () => DeviceModule.exit() });
  return undefined;
}
