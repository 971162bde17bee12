/*
 * Lists, stores and deletes files that advisers attach to customers and to reservations of
 * investments. Both kinds share `state.attachments`, where one entry is a batch of files uploaded
 * together, and the owner's fields tell them apart. Each answer first checks that the adviser may
 * use the customer or reservation, and then calls a helper shared by both kinds. An upload stores
 * its files first and adds the batch afterwards.
 */
import { enumType } from "@/common/enumType";
import type { attachments as calls } from "@/net/calls/attachments";
import type { AttachmentBatch } from "@/net/records/AttachmentBatch";
import { dateTimeText } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { State } from "../seed";
import { type Attachment, attachmentClasses } from "../seed/attachments";
import { nextId } from "../seed/nextId";
import { attachmentsOf } from "../selectors/customers";
import { answersFor } from "./answersFor";
import { ownCustomer } from "./customers/ownCustomer";

const { KRO } = enumType.reservationType.reservationCategory;

/** The customer or reservation to which files belong. */
type Owner = Pick<Attachment, "customerId" | "classify" | "reservationId">;

export const attachments = answersFor<typeof calls>({
  /** Returns all classes of files, including empty ones, because advisers open a class to add files to it. */
  getCustomerClassifyAttachment({ value }, request) {
    const all = attachmentsOf(request.state, ownCustomer(request.state, request.adviser.id, value));
    // The keys of an object are text, so they are converted before they are compared and returned.
    const classes = Object.entries(attachmentClasses).map(([classify, classifyStr]) => {
      // Counts files, not uploads: a batch of two and a batch of one give 3.
      const files = all.filter((batch) => batch.classify === Number(classify)).flatMap((batch) => batch.files);
      return { classify: Number(classify), classifyStr, count: files.length };
    });
    return request.rowsPage(classes);
  },

  getCustomerAttachmentByClassify: ({ objId, classify }, request) =>
    recordsOf({ customerId: customerId(objId, request), classify: Number(classify) }, request),

  uploadAttachment: ({ customerId: id, classify, memo }, request) =>
    add({ customerId: customerId(id, request), classify: knownClass(classify) }, memo, request),

  deleteAttachment: ({ value }, request) => remove(value, request),

  // Only reading passes `true`. Adding and deleting stay with the reservation's own adviser.
  getReserveAttachment: ({ value }, request) => recordsOf({ reservationId: reservationId(value, request, true) }, request),
  addReserveAttachment: ({ objId, memo }, request) => add({ reservationId: reservationId(objId, request) }, memo, request),
  deleteReserveAttachment: ({ value }, request) => remove(value, request),
});

/**
 * Returns the stored id instead of the value sent, so that later comparisons use a number.
 */
const customerId = (value: unknown, { state, adviser }: RequestContext): number => ownCustomer(state, adviser.id, value).id;

/**
 * `Object.hasOwn` ignores inherited names, so "toString" isn't taken for a class.
 */
const knownClass = (value: unknown): number => (Object.hasOwn(attachmentClasses, String(value)) ? Number(value) : refuse("请选择附件类型"));

/**
 * Finds the reservation of an investment and returns its `serviceId`. Other reservations have no attachments. With
 * `isReadOnly`, the reservation may also belong to a cooperating adviser.
 */
function reservationId(value: unknown, { state, adviser }: RequestContext, isReadOnly = false): number {
  const reservation = state.reservations.find(
    ({ serviceId, category, deleted }) => serviceId === Number(value) && category === KRO && !deleted,
  );
  const owner = state.advisers.find(({ id }) => id === reservation?.adviserId);
  // The cooperation is read from the owner's side: the reservation's adviser must name the reader
  // as partner. Without a reservation there is no owner, and both conditions are false.
  const isOpen = owner?.id === adviser.id || (isReadOnly && owner?.cooperation?.adviserId === adviser.id);
  return reservation && isOpen ? reservation.serviceId : refuse("预约单不存在或已不在您的名下");
}

/** Returns the owner's uploads, newest first. */
function batchesOf(owner: Owner, { attachments: all }: State): Attachment[] {
  // Only the fields present in `owner` are compared. A reservation's batches are found by
  // `reservationId` alone, and a customer's by both `customerId` and `classify`.
  const criteria = Object.entries(owner) as [keyof Owner, number][];
  return all.filter((batch) => criteria.every(([key, value]) => batch[key] === value)).toSorted((a, b) => b.time - a.time);
}

const recordsOf = (owner: Owner, request: RequestContext) =>
  request.rowsPage(batchesOf(owner, request.state).map((batch) => batchRecord(batch, request)));

/**
 * The app may change a batch only if it was uploaded by an adviser and doesn't belong to a
 * partner's investment. A locked batch is still listed, but marked as not visible.
 */
function batchRecord(batch: Attachment, request: RequestContext): AttachmentBatch {
  const { id, uploader, time, memo, own, locked, files } = batch;
  return {
    id,
    uploader,
    uploadType: own ? "手机上传" : "系统录入",
    createTime: dateTimeText(time),
    memo,
    modify: own && !isPartners(batch, request) ? 1 : 0,
    visible: locked ? 0 : 1,
    attachments: files.map(({ name, path, type }) => ({ fileName: name, fileUrl: request.picture(path), fileType: type })),
  };
}

/** Whether the files belong to an investment of a cooperating adviser. */
const isPartners = ({ reservationId: id }: Attachment, { state, adviser }: RequestContext): boolean =>
  state.reservations.some(({ serviceId, adviserId }) => serviceId === id && adviserId !== adviser.id);

/**
 * The caller must have checked the owner already, because this function stores whatever owner it
 * gets.
 */
async function add(owner: Owner, memo: unknown, request: RequestContext): Promise<void> {
  const { state, adviser, files } = request;
  if (files.length === 0) refuse("请选择要上传的文件");
  // `Promise.all` keeps the order of the files, so `paths[index]` below belongs to the file at the
  // same place. If one file is refused, the batch isn't added.
  const paths = await Promise.all(files.map((file) => request.storePicture(file, "attachment")));
  // The id is taken after the waiting, in the same step as the push, so no other upload can come
  // between them.
  state.attachments.push({
    ...owner,
    id: nextId(state, "attachments"),
    uploader: adviser.name,
    time: Date.now(),
    memo: typeof memo === "string" ? memo : undefined,
    own: true,
    files: files.map(({ name }, index) => ({ name, path: paths[index]!, type: enumType.fileType.img })),
  });
}

/**
 * Serves both kinds of deletion. The stored batch, not the request, decides whether the customer
 * or the reservation is checked.
 */
function remove(value: unknown, request: RequestContext): void {
  const { state } = request;
  const batch = state.attachments.find(({ id }) => id === Number(value)) ?? refuse("附件不存在或已删除");
  // Both functions refuse the request if the adviser doesn't serve the customer.
  if (batch.reservationId === undefined) customerId(batch.customerId, request);
  else reservationId(batch.reservationId, request);
  // Comes after the check of access, so advisers without access learn nothing about who uploaded
  // the batch.
  if (!batch.own) refuse("该附件由后台上传，不能删除");
  // Removes the entry from the shared array itself, so all who read the state see the change.
  state.attachments.splice(state.attachments.indexOf(batch), 1);
}
