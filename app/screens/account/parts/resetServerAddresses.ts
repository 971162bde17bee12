import { changeEnvDomain, env } from "@/common";
import { buildConfig } from "@/common/buildConfig";

/** The app talks to its own addresses again, no longer to those of the enterprise that was chosen. */
export function resetServerAddresses(): void {
  const { baseService, baseH5 } = buildConfig.domain;
  env.kro = changeEnvDomain({ domainAddr: baseService, investorAddr: baseH5 }).kro;
}
