import { enumType } from "@/common/enumType";
import { global } from "@/common/global";

const listeners = new Set<() => void>();

/** Tells whenever the platform has said anew what the enterprise has switched on and which edition it runs. Answers how to stop. */
export function onEnterpriseSettingsChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function notifyEnterpriseSettingsChange(): void {
  for (const listener of listeners) listener();
}

/** Changes the enterprise's settings, and redraws the open screens only if that makes a difference. */
export function changeEnterpriseSettings(change: () => void): void {
  const before = currentSettings();
  change();
  if (currentSettings() !== before) notifyEnterpriseSettingsChange();
}

const currentSettings = (): string =>
  JSON.stringify([global.appUserConfig, global.appSystemVersion, global.applyMicroMarketing, enumType.investor.channel]);
