import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import { createSignal } from "@/native/createSignal";

const settingsChange = createSignal();

/** Calls the listener when the enterprise's settings have changed, including its edition. */
export const onEnterpriseSettingsChange = settingsChange.subscribe;

export const notifyEnterpriseSettingsChange = settingsChange.emit;

/** Changes the enterprise's settings, and redraws the open screens only if that makes a difference. */
export function changeEnterpriseSettings(change: () => void): void {
  const before = currentSettings();
  change();
  if (currentSettings() !== before) notifyEnterpriseSettingsChange();
}

const currentSettings = (): string =>
  JSON.stringify([global.appUserConfig, global.appSystemVersion, global.applyMicroMarketing, enumType.investor.channel]);
