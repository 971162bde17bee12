import { env } from "@/common/env";
import { global } from "@/common/global";
import type { FormRecord } from "../call";
import { takeToken } from "./envelopes";
import { formEncoding } from "./formEncoding";
import { contentType } from "./protocols";
import { failure, type Failure } from "./replies";
import { commonHeaders, sendRequest } from "./sendRequest";

export interface GetOptions {
  /** Always joined with "/", whatever the two end and begin with. */
  url: { prefix: string; path: string };
  data?: FormRecord;
  /** Adds the headers by which the marketing service knows the app. */
  needServiceChannel: boolean;
  /** It changes something: see `saves`. */
  saves?: boolean;
}

/** The platform's own host, even once an enterprise's domains have replaced it. */
const [, , clientHost = ""] = env.kro.service.split("/");

/** Never rejects. Answers the reply as sent. */
export async function get({ url: { prefix, path }, data = {}, needServiceChannel, saves }: GetOptions): Promise<object> {
  try {
    const { token } = await takeToken(data);
    const headers = {
      ...commonHeaders(),
      "Content-Type": contentType.form,
      Authorization: `Bearer ${token}`,
      "X-Authorization": `Bearer ${token}`,
      ...(needServiceChannel && { serviceChannel: "KRO", token: String(token) }),
      ...(path.includes("open") && { clientHost }),
    };
    const query = formEncoding(data);
    return await sendRequest(`${prefix}/${path}${query && `?${query}`}`, { headers }, token, saves);
  } catch (error) {
    return failure(error);
  }
}

/** A bare GET of a full address: the caller reads the reply itself, which fails when not all of it comes in time. Never rejects. */
export async function getRaw(address: string, init?: RequestInit): Promise<Response | Failure> {
  return fetch(address, { ...init, signal: AbortSignal.timeout(global.TIME_OUT_MS) }).catch(failure);
}
