import type { DateValue } from "./DateValue";
import type { FileRecord } from "./FileRecord";

/** Files that were added to a reservation or a customer together. */
export interface AttachmentBatch {
  id: number;
  uploader?: string;
  uploadType?: string;
  createTime?: DateValue;
  /** 1 if the adviser may delete the batch. */
  modify?: number;
  /** 1 if its files may be opened. */
  visible?: number;
  memo?: string;
  attachments?: FileRecord[];
}
