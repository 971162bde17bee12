/*
 * Combines several calls into one result that succeeds if all of them do.
 */
import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { MyInfo } from "@/net/calls/adviser";
import type { Company } from "@/net/calls/enterprise";

export async function loadCompany(): Promise<ApiResult<Company>> {
  const [company, enterprise] = await Promise.all([api.getCompanyDetail(), api.getEnterpriseShortBy()]);
  // The enterprise's own data is of another type, so it is dropped and just the failure is passed
  // on. If both calls fail, the enterprise's message wins.
  return enterprise.success ? company : { ...enterprise, data: undefined };
}

export async function loadAdviser(): Promise<ApiResult<MyInfo>> {
  const [adviser, { data: companyData, ...company }] = await Promise.all([api.getMyInfo(), loadCompany()]);
  if (!company.success) return company;
  return { ...adviser, data: adviser.data && { ...adviser.data, companyData } };
}
