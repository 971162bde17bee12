import { changeEnvDomain, env } from "@/common";
import { buildConfig } from "@/common/buildConfig";

/** Replaces the addresses of the chosen enterprise with the app's own. */
export function resetServerAddresses(): void {
  const { baseService, baseH5 } = buildConfig.domain;
  env.kro = changeEnvDomain({ domainAddr: baseService, investorAddr: baseH5 }).kro;
}
