// @vitest-environment node
import { expect, it } from "vitest";
import type { AttachmentBatch } from "@/net/records/AttachmentBatch";
import type { Rows } from "../platform/replyForms";
import { requestBy, withFiles } from "../platform/requestBy";
import { example } from "../seed/examples";
import { customerFigures } from "../selectors/customers";
import { attachments } from "./attachments";

/**
 * The content equals the name, so a test can recognize the stored file.
 */
const photo = (name: string, type = "image/jpeg") => new File([name], name, { type });
/**
 * The tests share this request and its state, so uploads of one test are still there in the next.
 */
const own = requestBy();
/**
 * Uses the same platform, so both advisers work on the same data.
 */
const colleague = requestBy(example.colleague.id, own.platform);
const { kroId } = example.reservation;
const { customer } = example;

const batches = (owner: { reservation: number } | { classify: number }, request = own) =>
  ("reservation" in owner
    ? (attachments.getReserveAttachment!({ value: owner.reservation }, request) as Rows<AttachmentBatch>)
    : (attachments.getCustomerAttachmentByClassify!({ objId: customer.id, ...owner }, request) as Rows<AttachmentBatch>)
  ).rows;

it("stores the files of a reservation apart from the customer's own, and serves them", async () => {
  // Looks the customer up again and counts anew on each call.
  const counted = () =>
    customerFigures(
      own.state,
      own.state.customers.find(({ id }) => id === customer.id)!,
    ).attachmentsCount;
  const [before, ofCustomer] = [batches({ reservation: kroId }).length, counted()];
  await attachments.addReserveAttachment!({ objId: kroId, memo: "补签" }, withFiles(own, photo("1.jpg"), photo("2.jpg")));
  // Uploads are listed newest first, so the added one leads. Its two files form one batch.
  const [added, ...others] = batches({ reservation: kroId });
  expect([others.length, counted()]).toEqual([before, ofCustomer]);
  expect(added).toMatchObject({ uploader: "林晓峰", memo: "补签", modify: 1, visible: 1 });
  const [first] = added!.attachments!;
  // The address in the reply must lead to the stored object, whose key is the path alone.
  expect(own.platform.objects.get(new URL(first!.fileUrl).pathname)?.content.toString()).toBe("1.jpg");

  await attachments.uploadAttachment!({ customerId: customer.id, classify: 2 }, withFiles(own, photo("3.jpg")));
  // The customer's count rises for this upload, but didn't for the files of the reservation.
  expect([batches({ classify: 2 }).length, counted()]).toEqual([1, ofCustomer + 1]);
  attachments.deleteAttachment!({ value: batches({ classify: 2 })[0]!.id }, own);
  expect([batches({ classify: 2 }), counted()]).toEqual([[], ofCustomer]);
});

it("refuses access to other advisers' files, deleting files of the back office, and uploads that aren't pictures", async () => {
  const [first] = batches({ reservation: kroId });
  // In the adviser's own reservation, `modify` is 0 just for files that came from the back office.
  const ofBackOffice = batches({ reservation: kroId }).find(({ modify }) => modify === 0)!;
  expect(() => batches({ reservation: kroId }, colleague)).toThrow("不在您的名下");
  expect(() => attachments.deleteReserveAttachment!({ value: first!.id }, colleague)).toThrow("不在您的名下");
  expect(() => attachments.deleteReserveAttachment!({ value: ofBackOffice.id }, own)).toThrow("不能删除");
  const drawing = withFiles(own, photo("a.svg", "image/svg+xml"));
  // The file type is checked while the upload is running, so the refusal arrives as a rejected
  // promise.
  await expect(attachments.addReserveAttachment!({ objId: kroId }, drawing)).rejects.toThrow("请上传图片");
});

it("lets the partner of an investment's adviser read its files, but not change them", async () => {
  const { id } = example.independentAdviser;
  // Attachments are accepted only for reservations of this category.
  const { serviceId } = own.state.reservations.find(({ adviserId, category }) => adviserId === id && category === 1)!;
  await attachments.addReserveAttachment!({ objId: serviceId }, withFiles(requestBy(id, own.platform), photo("4.jpg")));
  // The partner's upload came from an adviser, yet `modify` is 0 because the reader isn't the
  // adviser of the investment.
  expect(batches({ reservation: serviceId })).toMatchObject([{ modify: 0 }]);
  // Access is checked before the asynchronous upload starts, so this call throws at once instead
  // of rejecting.
  expect(() => attachments.addReserveAttachment!({ objId: serviceId }, withFiles(own, photo("5.jpg")))).toThrow("不在您的名下");
});
