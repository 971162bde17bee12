import { buildConfig, type ClientCredentials, type Domain } from "./buildConfig";
import type { EnterpriseInfo } from "./EnterpriseInfo";

/** The path of each service on the gateway, whose address is `v2Service`. */
export const postV2Api = {
  passport: "/passport/api",
  sop: "/sop/api",
  customer: "/csc/api",
  pdc: "/pdc/api",
  rsc: "/rsc/api",
  lm: "/lm-web/api",
  krores: "/krores/api",
  bbd: "/bbd/api",
  openapi: "/openapi/api",
  pco: "/pco/api",
  wcWeb: "/wc-web/api",
  webApi: "/webapi/api",
  ieWeb: "/ie-web/api",
  ie: "/ie/api",
  bs: "/bs/api",
  lcWeb: "/lc-web/api",
  lc: "/lc/api",
  fs: "/fs/api",
  acWeb: "/ac-web/api",
  im: "/im-web/api",
  npdcWeb: "/npdc-web/api",
  npdcAdmin: "/npdc-admin/api",
  objWeb: "/obj-web/api",
} as const;

/** The base addresses of all requests and links. */
export interface ServiceAddresses {
  baseService: string;
  baseH5: string;
  baseServiceInreview?: string;
  service: string;
  v2Service: string;
  h5: string;
  insApi: string;
  insH5: string;
  leadsApi: string;
  leadsH5: string;
  geneApi: string;
  recoApi: string;
  dataApi: string;
  zvkgApi: string;
  fernoH5: string;
  config: ClientCredentials;
}

/** Joins the addresses without checks. A base that ends in "/" results in a double slash, which the servers accept. */
function serviceAddresses(domain: Domain): ServiceAddresses {
  const { baseService, baseH5 } = domain;
  return {
    baseService,
    baseH5,
    baseServiceInreview: domain.baseServiceInreview,
    service: `${baseService}/http`,
    v2Service: baseService,
    h5: `${baseH5}/app/`,
    insApi: domain.ins,
    insH5: `${withoutPort(baseH5)}:${domain.insH5Port}`,
    leadsApi: `${baseService}/api/mcapi/`,
    leadsH5: `${baseH5}/market/#`,
    geneApi: `${baseService}/gene-api`,
    recoApi: `${baseService}/reco-api`,
    dataApi: `${baseService}/data-api`,
    zvkgApi: `${baseService}/zvkg-api`,
    fernoH5: domain.fernoH5,
    config: buildConfig.config,
  };
}

function withoutPort(address: string): string {
  return address.replace(/:\d+$/, "");
}

const { app, weChat, qq, umeng, codePush, oss, pictures } = buildConfig;

const multiTenant = {
  tag: "multiTenant",
  kro: serviceAddresses(buildConfig.domain),
  share: {
    umeng: umeng.key,
    weixin: weChat.share.key,
    universalLink: weChat.share.universalLink,
    qq: qq.key,
    image: { strategy: pictures.assetShare },
  },
  codePush: { deploymentKey: codePush.deploymentKey, serverUrl: codePush.uri, hotfix: codePush.hotfix },
  aliyun: { endpoint: oss.endpoint, bucketname: oss.bucketName, cdn: oss.cdn, path: { avatar: "avatar", html: "html" } },
  version: app.version,
  name: app.name,
  /** Part of the table names in the course database. A new number starts with empty tables. */
  sqlite: { version: { number: 22 } },
  appStoreAppId: app.appStoreAppId,
  commitId: app.commitId,
  isPlexa: app.isPlexa,
  openApiConfig: buildConfig.openApiConfig,
  miniProgram: buildConfig.miniProgram,
  miniProgramIns: buildConfig.miniProgramIns,
};

export type Env = typeof multiTenant;

/** The active environment. Only `kro` changes while the app runs: an enterprise's own domains replace it. */
export const env: Env = { ...multiTenant };

/** Returns the environment with an enterprise's own domains. It takes effect when the caller assigns its `kro` to `env.kro`. */
export function changeEnvDomain(info: Pick<EnterpriseInfo, "domainAddr" | "investorAddr">): Env {
  const domain = { ...buildConfig.domain, baseService: info.domainAddr, baseH5: info.investorAddr, baseServiceInreview: undefined };
  return { ...multiTenant, kro: serviceAddresses(domain) };
}

/** Returns whether the enterprise has insurances. Without them, there is no insurance site either. */
export const hasInsurances = (): boolean => env.kro.insApi !== "";

export function isInreviewEnv(): boolean {
  const { service, baseServiceInreview } = env.kro;
  const reviewed = baseServiceInreview ? [baseServiceInreview, ...buildConfig.inreviewServices] : buildConfig.inreviewServices;
  return reviewed.some((address) => service.includes(address));
}
