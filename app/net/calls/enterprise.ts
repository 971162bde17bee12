import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { v1, v2, type NoParams, type WithToken } from "../call";

interface EnterpriseSystems {
  /** The version of each of the enterprise's systems. `kro` is a value of `systemType`, 1 if missing. */
  versionOfSystemId?: { kro?: number };
  logo?: string;
}

export interface Company {
  name: string;
  phone: string;
  address: string;
  /** The logo's address. */
  pictureUrl: string;
  /** HTML. */
  introduce: string;
}

const emptyRecord = () => ({});

export const enterprise = {
  getEnterpriseInfoByShortCode: v2<{ shortCode: string }, EnterpriseInfo>("openapi", "kro.enterprise.selectentinfobyshortcode"),
  getEnterpriseInfo: v2<NoParams, EnterpriseSystems>("passport", "ns.enterpriseInfo"),
  /** Returns whether the enterprise has the system. "poc" is the system for small gifts. */
  getEntSystem: v2<{ entId: number; systemCode: "poc" } & WithToken, boolean>("openapi", "cc.entsystem.get"),
  /** Returns the address of the site for small gifts. The address signs the adviser in there. */
  empsso: v2<{ userId: number; entId: number }, string>("pco", "empsso"),
  getEnterpriseShortBy: v1<[], { shortBy: string }>("/common/getEnterprise.json", { record: emptyRecord }),
  getCompanyDetail: v1<[], Company>("/wechat/company/detail.json", { record: emptyRecord }),
};
