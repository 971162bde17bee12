import { readFile } from "@/native/files/readFile";
import { sendFile } from "@/native/files/sendFile";
import type { FilePart, FormRecord } from "../call";
import { formEnvelope, extractToken } from "./envelopes";
import { failure, notSignedIn, cleanReply, type ServerReply } from "./replies";
import { catchLostReply } from "./slowSaves";
import { unlessSignedOut } from "./unlessSignedOut";

export interface UploadOptions {
  url: { prefix: string; path: string };
  param: FormRecord;
  /** False leaves the token out of the envelope. */
  token?: boolean;
  /** "v4" sends the record without an envelope, "none" in an envelope without a signature. If missing, the envelope is signed. */
  signType?: "v4" | "none";
  /** True for a call that is declared with `saves`. */
  saves?: boolean;
}

/** Uploads files and returns the reply in the service's own form. There is no time limit while the upload makes progress. Never rejects. */
export async function upload(options: UploadOptions, files: FilePart[]): Promise<object> {
  const { url, param: record, token: sendToken = true, signType, saves } = options;
  try {
    const { token, param } = await extractToken(record);
    const body = new FormData();
    for (const file of files) body.append(file.name, await readFile(file.data), file.filename);
    body.append("data", JSON.stringify(await dataPart(param, sendToken ? token : undefined, signType)));
    // The request has no content type, because the browser adds one with the boundary between the parts.
    const request = { method: "POST", url: url.prefix + url.path, headers: { Authorization: `bearer ${token}` }, body } as const;
    const send = async () => cleanReply(JSON.parse((await sendFile(request)).responseText));
    return await unlessSignedOut<ServerReply>(saves ? catchLostReply(send) : send(), token, notSignedIn);
  } catch (error) {
    return failure(error);
  }
}

async function dataPart(param: FormRecord, token: string | null | undefined, signType: UploadOptions["signType"]): Promise<object> {
  if (signType === "v4") return param;
  return signType === "none" ? { token, param } : formEnvelope(param, token);
}
