import { asString } from "@/common/outsideValues";
import type { PickedPicture } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { UnderwritingFile } from "@/net/records/UnderwritingFile";

export interface FileOwner {
  entId: number;
  policyId: string;
  /** A value of `insUploadCategory`. */
  category: string;
}

/** Uploads a picture to the insurance service. A reply without an address counts as a failure, because the file couldn't be saved. */
export async function uploadPicture(
  { uri, name }: PickedPicture,
  { entId, policyId, category }: FileOwner,
): Promise<ApiResult<UnderwritingFile>> {
  const parts = [{ name: "file", filename: name, data: uri }];
  const { success, data, msg } = normalizeReply(await api.insUploadFile({ entId, moduleName: "product" }, parts));
  const [fileName = "", address] = Object.entries(data ?? {})[0] ?? [];
  const fileAddress = asString(address);
  if (!success || !fileAddress) return { success: false, msg: (!success && msg) || "上传图片失败" };
  const fileType = name.slice(name.lastIndexOf(".") + 1);
  const file = { id: "", extra: "", fromLocal: true, flag: false, fileAttribute: category, resourceId: policyId };
  return { success, data: { ...file, fileAddress, fileName, fileType } };
}
