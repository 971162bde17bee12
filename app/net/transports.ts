import { env, postV2Api } from "@/common/env";
import type { Call, FilePart, FormRecord } from "./call";
import { get, post, upload } from "./http";

/** One call on its way, with its declaration's options; each transport reads those that concern it. */
export interface OutgoingCall {
  path: string;
  param: FormRecord;
  /** The address that the path is joined to, where it isn't the transport's own. */
  base?: string;
  prefix?: keyof typeof postV2Api;
  token?: boolean;
  dataType?: "form" | "json";
  channel?: boolean;
  signType?: "v4" | "none";
  files?: FilePart[];
}

/** The addresses are read at each call, so that an enterprise's own domains hold from the next one on. */
export const transports = {
  postV1: ({ path, param, base = env.kro.service, token }) => post({ url: { prefix: base, path }, param, signType: "v1", token }),

  postV2: ({ path, param, base = env.kro.v2Service, prefix = "sop" }) =>
    post({ url: { prefix: base, path: postV2Api[prefix] }, param: { ...param, interfaceName: path }, signType: "v2" }),

  postV3: ({ path, param, base = env.kro.leadsApi, dataType }) => post({ url: { prefix: base, path }, param, signType: "v3", dataType }),

  postV4: ({ path, param, base = env.kro.insApi, dataType }) => post({ url: { prefix: base, path }, param, signType: "v4", dataType }),

  get: ({ path, param, base = env.kro.leadsApi, channel = true }) =>
    get({ url: { prefix: base, path }, data: param, needServiceChannel: channel }),

  postMultipart: ({ path, param, base = env.kro.service, token, signType, files = [] }) =>
    upload({ url: { prefix: base, path }, param, token, signType }, files),
} satisfies Record<Call["transport"], (call: OutgoingCall) => Promise<object>>;
