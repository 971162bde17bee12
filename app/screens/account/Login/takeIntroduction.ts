import { global, storage } from "@/common";
import type { SignInData } from "@/net/calls/account";

/** Puts the enterprise's introduction aside for the business card, and answers the rest: the adviser. */
export async function takeIntroduction<Data extends SignInData>({ enterpriseIntruduction, ...adviser }: Data) {
  // Another enterprise's must not stay.
  await storage.delete(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION);
  await storage.keep(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION, enterpriseIntruduction);
  return adviser;
}
