import type { DateValue } from "./DateValue";
import type { FileRecord } from "./FileRecord";

/** The files that were added to a reservation or a customer in one go. */
export interface AttachmentBatch {
  id: number;
  uploader?: string;
  uploadType?: string;
  createTime?: DateValue;
  /** 1: the adviser may delete the batch. */
  modify?: number;
  /** 1: its files may be opened. */
  visible?: number;
  memo?: string;
  attachments?: FileRecord[];
}
