/*
 * Reads the card's data in steps and hands each step to `tell` as soon as it is known. The answer
 * is false if a required call fails, and then nothing has been told.
 */
import { api } from "@/common";
import type { MyInfo } from "@/net/calls/adviser";
import type { Company } from "@/net/calls/enterprise";
import type { Page } from "@/net/records/Page";
import type { Reading } from "./useTold";

/** Who has looked at the card. */
export interface Visited {
  visitors: Page<{ avatar?: string }>;
}

export interface CompanyTold {
  company: Company;
}

export interface AdviserTold extends Visited {
  user: MyInfo;
}

export interface LikedTold extends Visited {
  likeCount: number;
}

export const readCompany: Reading<CompanyTold> = async (tell) => {
  const [company, enterprise] = await Promise.all([api.getCompanyDetail(), api.getEnterpriseShortBy()]);
  if (!company.success || !enterprise.success || !company.data) return false;
  tell({ company: company.data });
  return true;
};

/** For the company's card, which shows nothing else of its adviser. */
export const readLikes: Reading<LikedTold> = async (tell) => {
  const { success, data } = await api.getMyInfo();
  if (!success || !data) return false;
  await readVisitors(data, tell);
  // The count is told after the visitors' call has been answered, so a slow reply there delays it.
  tell({ likeCount: data.thumbsCount });
  return true;
};

export const readAdviser: Reading<AdviserTold> = async (tell) => {
  const [adviser, company, enterprise] = await Promise.all([api.getMyInfo(), api.getCompanyDetail(), api.getEnterpriseShortBy()]);
  if (!adviser.success || !company.success || !enterprise.success || !adviser.data) return false;
  // Told before the visitors are asked for, so the adviser can be shown without waiting for them.
  tell({ user: { ...adviser.data, companyData: company.data } });
  await readVisitors(adviser.data, tell);
  return true;
};

/**
 * A reply with another code than 0 tells nothing, and the callers still answer true: missing
 * visitors don't make a reading fail.
 */
async function readVisitors({ outId }: MyInfo, tell: (told: Visited) => void): Promise<void> {
  const { code, param } = await api.getActivityWechatList(outId);
  if (code === 0 && param) tell({ visitors: param });
}
