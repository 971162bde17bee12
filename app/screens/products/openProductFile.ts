import { enumType } from "@/common";
import type { FileRecord } from "@/net/records/FileRecord";
import { openFile } from "@/screen/openFile";

/** Of a classic product's files, only the documents in PDF can be passed on to customers. */
export function openProductFile(
  { fileName, fileUrl, fileType, snapFile }: FileRecord,
  screen: Parameters<typeof openFile>[1],
  mayShare: boolean,
): void {
  const showShare = mayShare && fileType === enumType.fileType.pdf;
  openFile({ fileType, uri: fileUrl, title: fileName, avatar: snapFile, showShare }, screen);
}
