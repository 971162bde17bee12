import { global, storage } from "@/common";
import type { SignInData } from "@/net/calls/account";

/** Stores the enterprise's introduction for the invitation card. Returns the adviser without it. */
export async function storeIntroduction<Data extends SignInData>({ enterpriseIntruduction, ...adviser }: Data) {
  // Removes another enterprise's introduction, even if this enterprise has none.
  await storage.delete(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION);
  await storage.trySave(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION, enterpriseIntruduction);
  return adviser;
}
