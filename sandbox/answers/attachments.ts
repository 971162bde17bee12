import type { attachments as calls } from "@/net/calls/attachments";
import type { AttachmentBatch } from "@/net/records/AttachmentBatch";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { type Attachment, attachmentClasses } from "../seed/attachments";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";
import { ownCustomer } from "./ownCustomer";

export const attachments = answersFor<typeof calls>({
  /** Every class, since files are added by way of it. */
  getCustomerClassifyAttachment({ value }, request) {
    const batches = batchesOf(value, request);
    const classes = Object.entries(attachmentClasses).map(([classify, classifyStr]) => {
      const files = batches.filter((batch) => batch.classify === Number(classify)).flatMap((batch) => batch.files);
      return { classify: Number(classify), classifyStr, count: files.length };
    });
    return request.rows(classes);
  },

  getCustomerAttachmentByClassify: ({ objId, classify }, request) =>
    request.rows(
      batchesOf(objId, request)
        .filter((batch) => batch.classify === Number(classify))
        .map((batch) => batchRecord(batch, request)),
    ),
});

function batchesOf(customerId: unknown, { state, adviser }: AnswerRequest): Attachment[] {
  const { id } = ownCustomer(state, adviser.id, customerId);
  return state.attachments.filter((batch) => batch.customerId === id).toSorted((a, b) => b.time - a.time);
}

const batchRecord = ({ id, uploader, time, memo, own, files }: Attachment, request: AnswerRequest): AttachmentBatch => ({
  id,
  uploader,
  createTime: dateTimeText(time),
  memo,
  modify: own ? 1 : 0,
  visible: 1,
  attachments: files.map(({ name, path, type }) => ({ fileName: name, fileUrl: request.picture(path), fileType: type })),
});
