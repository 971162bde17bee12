import { env, postV2Api } from "@/common/env";
import type { Call, FilePart, FormRecord } from "./call";
import { get, post, upload } from "./http";

/** A call with the options of its declaration. Each transport reads only those that it needs. */
export interface OutgoingCall {
  path: string;
  param: FormRecord;
  /** The service's address. If missing, the transport's usual service is called. */
  base?: string;
  prefix?: keyof typeof postV2Api;
  token?: boolean;
  dataType?: "form" | "json";
  channel?: boolean;
  signType?: "v4" | "none";
  files?: FilePart[];
  saves?: boolean;
  isValueConfigured?: boolean;
}

/** Returned for calls to a service that the enterprise doesn't have. */
const emptyReply: object = { statusCode: 0 };

/** The addresses are read at each call, so that an enterprise's own domains apply from the next call on. */
export const transports = {
  postV1: ({ path, param, base = env.kro.service, token, saves }) =>
    post({ url: { prefix: base, path }, param, signType: "v1", token, saves }),

  postV2: ({ path, param, base = env.kro.v2Service, prefix = "sop", saves, isValueConfigured }) => {
    const url = { prefix: base, path: postV2Api[prefix] };
    return post({ url, param: { ...param, interfaceName: path }, signType: "v2", saves, isValueConfigured });
  },

  postV3: ({ path, param, base = env.kro.leadsApi, dataType, saves }) =>
    post({ url: { prefix: base, path }, param, signType: "v3", dataType, saves }),

  postV4: ({ path, param, base = env.kro.insApi, dataType, saves }) =>
    post({ url: { prefix: base, path }, param, signType: "v4", dataType, saves }),

  get: async ({ path, param, base = env.kro.leadsApi, channel = true, saves }) =>
    base ? get({ url: { prefix: base, path }, data: param, needServiceChannel: channel, saves }) : emptyReply,

  postMultipart: ({ path, param, base = env.kro.service, token, signType, files = [], saves }) =>
    upload({ url: { prefix: base, path }, param, token, signType, saves }, files),
} satisfies Record<Call["transport"], (call: OutgoingCall) => Promise<object>>;
