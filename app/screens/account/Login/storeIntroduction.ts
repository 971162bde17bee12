import { global, storage } from "@/common";
import type { SignInData } from "@/net/calls/account";

/** Stores the enterprise's introduction for the business card, and returns the rest of the data: the adviser. */
export async function storeIntroduction<Data extends SignInData>({ enterpriseIntruduction, ...adviser }: Data) {
  // The introduction of another enterprise must not stay if this one has none.
  await storage.delete(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION);
  await storage.trySave(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION, enterpriseIntruduction);
  return adviser;
}
