/*
 * Lists, uploads and deletes the files of customers and of reservations. Each write is wrapped in
 * `saves(…)` together with the names of reads that its change concerns. The two groups stay apart:
 * customer writes name `attachmentCalls`, while reservation writes name only
 * `getReserveAttachment`.
 */
import { type FilePart, returnsList, multipart, type Paging, saves, v1 } from "../call";
import type { AttachmentBatch } from "../records/AttachmentBatch";
import type { ByValue, Id } from "../records/Id";

/**
 * Only the first argument of `uploadAttachment`. The files follow as a separate second argument,
 * because the request is multipart.
 */
interface ClassifiedUpload {
  customerId: Id;
  classify: Id;
  memo?: string;
}

interface AttachmentClass {
  classify: number;
  classifyStr: string;
  count: number;
}

/**
 * Narrows a customer's files to one class. The rows of `getCustomerClassifyAttachment` carry the
 * `classify` values and the number of files.
 */
interface ClassQuery extends Paging {
  /** The customer's id. */
  objId: Id;
  classify: Id;
}

/**
 * Contains `getCustomerInfo` from the customer calls, so an upload or a deletion also concerns the
 * customer's record.
 */
const attachmentCalls = ["getCustomerClassifyAttachment", "getCustomerAttachmentByClassify", "getCustomerInfo"] as const;

/** Files of customers and reservations. In uploads, the form field of each file is named "files". */
export const attachments = {
  getCustomerAttachment: returnsList(v1<ByValue & Paging, AttachmentBatch[]>("/advisor/getCustomerAttachment.json")),
  getCustomerClassifyAttachment: returnsList(v1<ByValue & Paging, AttachmentClass[]>("/advisor/getCustomerClassifyAttachment.json")),
  getCustomerAttachmentByClassify: returnsList(v1<ClassQuery, AttachmentBatch[]>("/advisor/getCustomerAttachmentByClassify.json")),
  uploadAttachment: saves(
    multipart<[record: ClassifiedUpload, files: FilePart[]]>("/advisor/addCustomerAttachment.json"),
    ...attachmentCalls,
  ),
  deleteAttachment: saves(v1<ByValue>("/advisor/deleteCustomerAttachment.json"), ...attachmentCalls),
  /** Takes the reservation's `kroId`, like `addReserveAttachment`. */
  getReserveAttachment: returnsList(v1<ByValue & Paging, AttachmentBatch[]>("/advisor/reserveAttachment/search.json")),
  addReserveAttachment: saves(
    multipart<[record: { objId: Id; memo?: string }, files: FilePart[]]>("/advisor/reserveAttachment/add.json"),
    "getReserveAttachment",
  ),
  deleteReserveAttachment: saves(v1<ByValue>("/advisor/reserveAttachment/delete.json"), "getReserveAttachment"),
};
