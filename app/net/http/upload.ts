import { readFile } from "@/native/files/readFile";
import { sendFile } from "@/native/files/sendFile";
import type { FilePart, FormRecord } from "../call";
import { formEnvelope, takeToken } from "./envelopes";
import { failure, notSignedIn, replyOf, type ServerReply } from "./replies";
import { catchLostReply } from "./slowSaves";
import { unlessSignedOut } from "./unlessSignedOut";

export interface UploadOptions {
  url: { prefix: string; path: string };
  param: FormRecord;
  /** False: no token in the envelope. */
  token?: boolean;
  /** The record goes out bare ("v4") or in an envelope without signature ("none"). */
  signType?: "v4" | "none";
  /** It changes something: see `saves`. */
  saves?: boolean;
}

/** Never rejects. Answers the reply as sent; an upload may take as long as it needs, while it moves. */
export async function upload(options: UploadOptions, files: FilePart[]): Promise<object> {
  const { url, param: record, token: sendToken = true, signType, saves } = options;
  try {
    const { token, param } = await takeToken(record);
    const body = new FormData();
    for (const file of files) body.append(file.name, await readFile(file.data), file.filename);
    body.append("data", JSON.stringify(await dataPart(param, sendToken ? token : undefined, signType)));
    // The browser itself names the content type, with the boundary that it chose.
    const request = { method: "POST", url: url.prefix + url.path, headers: { Authorization: `bearer ${token}` }, body } as const;
    const send = async () => replyOf(JSON.parse((await sendFile(request)).responseText));
    return await unlessSignedOut<ServerReply>(saves ? catchLostReply(send) : send(), token, notSignedIn);
  } catch (error) {
    return failure(error);
  }
}

async function dataPart(param: FormRecord, token: string | null | undefined, signType: UploadOptions["signType"]): Promise<object> {
  if (signType === "v4") return param;
  return signType === "none" ? { token, param } : formEnvelope(param, token);
}
