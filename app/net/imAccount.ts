import { ImModule } from "@/native/chat/ImModule";
import type { ImInfo } from "@/storage/imInfoStorage";

/**
 * Signs the adviser in to the chat service. Returns whether the service has accepted the account. Rejects if the service
 * can't be reached.
 */
export async function signInToImWith(account: ImInfo): Promise<boolean> {
  await ImModule.initSdk({ sdkAppId: Number.parseInt(String(account.sdkAppid), 10) });
  await ImModule.setUserConfig({});
  const { code } = JSON.parse(await ImModule.login(account)) as { code: number | string };
  return Number(code) === 0;
}
