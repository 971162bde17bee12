import { api, global } from "@/common";
import { cleanHtml } from "@/common/cleanHtml";
import type { ApiResult } from "@/net/call";
import type { SignInData } from "@/net/calls/account";
import type { MyInfo } from "@/net/calls/adviser";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";

export interface Inviter extends MyInfo {
  /** The enterprise's introduction as sanitised HTML. */
  companyIntroduction: string;
}

/** Loads the adviser, and the enterprise's introduction that was stored at the sign-in. */
export async function loadInvitation(token: string | null): Promise<ApiResult<Inviter>> {
  const [{ data, ...reply }, introduction] = await Promise.all([api.getMyInfo({ token }), loadIntroduction()]);
  if (!reply.success || !data) return { ...reply, success: false };
  try {
    return { ...reply, data: { ...data, companyIntroduction: introduction ? await cleanHtml(introduction) : "" } };
  } catch (error) {
    // The code that sanitises HTML is downloaded when it is first needed, which can fail.
    return { success: false, msg: error instanceof Error ? error.message : undefined };
  }
}

/** A sign-in stores the introduction separately, a registration as part of the adviser's data. */
async function loadIntroduction(): Promise<string | undefined> {
  const introduction = await storage.get<string>(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION);
  const adviser: SignInData | null = await userStorage.getUser();
  return introduction ?? adviser?.enterpriseIntruduction;
}
