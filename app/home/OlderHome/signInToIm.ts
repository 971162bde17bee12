import { api, GlobalNotification } from "@/common";
import type { User } from "@/common/User";
import { signInToImWith } from "@/net/imAccount";
import { imInfoStorage } from "@/storage/imInfoStorage";

/** Signs in with the account of the last time, where there is one. Answers why the messages can't be had. */
export async function signInToIm({ id: userId }: User): Promise<string | undefined> {
  const known = await imInfoStorage.getImInfo();
  const { success, msg, data: account } = known ? { success: true, data: known } : await api.getImUserInfo({ userId });
  if (!success || !account) return msg || "获取im信息失败";
  try {
    if (!(await signInToImWith(account))) return undefined;
    GlobalNotification.updateImLoginSuccessListeners();
    await imInfoStorage.saveImInfo(account);
    return undefined;
  } catch (error) {
    const { message, code } = error as { message?: string; code?: unknown };
    return `登录im失败：${message}, code:${code}`;
  }
}
