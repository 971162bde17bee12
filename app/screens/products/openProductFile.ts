import { enumType } from "@/common";
import type { FileRecord } from "@/net/records/FileRecord";
import { openFile } from "@/screen/openFile";

/** Opens a file of a classic product. Only PDF documents can be shared with customers. */
export function openProductFile(
  { fileName, fileUrl, fileType, snapFile }: FileRecord,
  screen: Parameters<typeof openFile>[1],
  mayShare: boolean,
): void {
  const showShare = mayShare && fileType === enumType.fileType.pdf;
  openFile({ fileType, uri: fileUrl, title: fileName, avatar: snapFile, showShare }, screen);
}
