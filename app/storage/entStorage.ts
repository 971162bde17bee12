import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { global } from "@/common/global";
import { storage } from "./storage";

/** The stored record. `index` is the position of the enterprise that was used last, which is always 0. */
interface RecentEnterprises {
  index: number;
  list: EnterpriseInfo[];
}

const key = global.STORAGE_GLOBAL_PLEXA_ENTERPRISE;
const MAX_ENTERPRISES = 5;

const read = () => storage.get<RecentEnterprises>(key);

const hasCode = (code: string) => (info: EnterpriseInfo) => info.shortCode.toLowerCase() === code.toLowerCase();

/** The enterprises whose advisers have signed in on this phone, the latest first. */
export const entStorage = {
  async push(info: EnterpriseInfo): Promise<EnterpriseInfo> {
    const isSame = hasCode(info.shortCode);
    const others = (await entStorage.list()).filter((other) => !isSame(other));
    await storage.trySave(key, { index: 0, list: [info, ...others].slice(0, MAX_ENTERPRISES) } satisfies RecentEnterprises);
    return info;
  },

  async list(): Promise<EnterpriseInfo[]> {
    return (await read())?.list ?? [];
  },

  async getByCode(code: string): Promise<EnterpriseInfo | null> {
    return (await entStorage.list()).find(hasCode(code)) ?? null;
  },

  async getDefault(): Promise<EnterpriseInfo | null> {
    const recent = await read();
    return recent?.list[recent.index] ?? null;
  },

  clear: () => storage.delete(key),
};
