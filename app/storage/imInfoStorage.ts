/*
 * Keeps one chat account as JSON under a single key; saving ignores storage errors, and saving
 * undefined leaves the earlier record in place.
 */
import { global } from "@/common/global";
import { storage } from "./storage";

/** The adviser's account for the chat service. */
export interface ImInfo {
  identifier: string;
  userSig: string;
  sdkAppid: number | string;
}

const key = global.STORAGE_GLOBAL_IM_CONTEXT;

export const imInfoStorage = {
  saveImInfo: (info: ImInfo | undefined) => storage.trySave(key, info),
  getImInfo: () => storage.get<ImInfo>(key),
  deleteImInfo: () => storage.delete(key),
};
