import { api, env } from "@/common";
import { newUUID } from "@/native/newUUID";
import type { PickedPicture } from "@/native/pictures/imagePicker";
import type { ApiResult } from "@/net/call";

export const NOT_STORED = "文件上传失败，请重试";

/** Stores a picture where no other one lies, whatever the phone calls it. Answers its address. */
export async function storeReportPicture({ uri }: PickedPicture): Promise<ApiResult<string>> {
  const { bucketname, cdn } = env.aliyun;
  // Picked pictures are JPEGs, whatever they were on the phone.
  const ossFile = `attachment/${newUUID()}.jpg`;
  const success = await api.upload({ bucketName: bucketname, sourceFile: uri, ossFile, type: "image" });
  return success ? { success, data: `${cdn}/${ossFile}` } : { success, msg: NOT_STORED };
}
