import { randomUUID } from "node:crypto";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import { uploadsPath } from "../seed/storage";

/** Keeps an uploaded picture under an address that nobody can guess, and answers its path. */
export async function storePicture(file: File, folder: string, { platform }: AnswerRequest): Promise<string> {
  if (!file.type.startsWith("image/") || file.type.includes("svg")) refuse("请上传图片");
  const path = `${uploadsPath}/${folder}/${randomUUID()}`;
  platform.objects.set(path, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
  return path;
}
