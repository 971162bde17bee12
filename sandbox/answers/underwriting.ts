/*
 * Lists, stores and removes the underwriting files of the adviser's insurance reservations. A new
 * file takes two calls: insUploadFile stores the picture and returns its address, then
 * insUploadInfo attaches that address to a reservation, found by its policy. Attaching a file also
 * calls passUnderwriting for the reservation. insReservationInfo returns the attached files by
 * category, together with the policy id that insUploadInfo expects back as resourceId.
 */
import { enumType } from "@/common/enumType";
import type { insurance as calls } from "@/net/calls/insurance";
import type { UnderwritingFile as FileRecord } from "@/net/records/UnderwritingFile";
import { insuranceBy, policyIdOf } from "../figures/policies";
import { passUnderwriting } from "../figures/reservationStates";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import { firstId } from "../seed/examples";
import type { Reservation } from "../seed/reservations";
import type { UnderwritingFile } from "../seed/underwritingFiles";
import { answersFor, type Sent } from "./answersFor";
import { storePicture } from "./storePicture";

/**
 * The order of these values is the order of the groups in the reply. A file whose category isn't
 * among them appears in no group.
 */
const categories: readonly string[] = Object.values(enumType.reservationType.insUploadCategory);

export const underwriting = answersFor<typeof calls>({
  insReservationInfo({ reservationId }, request) {
    // The id may arrive as text, but reservations hold it as a number.
    const reservation = ownInsurance(request, ({ serviceId }) => serviceId === Number(reservationId));
    const files = request.state.underwritingFiles.filter((file) => file.reservationId === reservation.serviceId);
    const records = files.map((file) => fileRecord(file, reservation, request));
    return {
      fileAddressVOMap: Object.fromEntries(
        categories
          .map((category) => [category, records.filter(({ fileAttribute }) => fileAttribute === category)] as const)
          .filter(([, ofCategory]) => ofCategory.length > 0),
      ),
      policyVO: { policy: { id: policyIdOf(reservation) } },
    };
  },

  async insUploadFile(_sent, request) {
    // Only the first file of a request is stored.
    const [file] = request.files;
    if (!file) return refuse("请选择要上传的文件");
    return { [file.name]: request.picture(await storePicture(file, "underwriting", request)) };
  },

  /** Files name their policy; nothing else tells which reservation they belong to. */
  insUploadInfo({ fileAddressVOs = [] }, request) {
    // A refusal ends the loop, so the files after the refused one aren't looked at.
    for (const file of fileAddressVOs) saveFile(file, request);
  },
});

/**
 * Gives the same message for a reservation that doesn't exist and for one of another adviser.
 * refuse throws, so callers always get a reservation.
 */
const ownInsurance = ({ state, adviser }: AnswerRequest, isMeant: (reservation: Reservation) => boolean): Reservation =>
  insuranceBy(state, adviser.id, isMeant) ?? refuse("预约单不存在或已不在您的名下");

/**
 * The type is what follows the last dot: "scan.v2.pdf" gives "pdf". A name without a dot becomes
 * its own type, because lastIndexOf returns -1 and the slice starts at 0.
 */
const fileRecord = ({ id, category, name, path }: UnderwritingFile, reservation: Reservation, request: AnswerRequest): FileRecord => ({
  id: String(id),
  fileAddress: request.picture(path),
  fileAttribute: category,
  fileName: name,
  fileType: name.slice(name.lastIndexOf(".") + 1),
  flag: false,
  resourceId: policyIdOf(reservation),
  extra: "",
});

function saveFile(file: Sent<FileRecord>, request: AnswerRequest): void {
  const { state, origins } = request;
  const { id, resourceId, fileAttribute = "", fileName = "", fileAddress = "", flag } = file;
  const reservation = ownInsurance(request, (one) => policyIdOf(one) === resourceId);
  // An id marks a file that is already stored. It is removed if its flag is true and otherwise
  // left as it is, so sending the whole list again adds no duplicates.
  if (id) {
    // Ids are numbers in the state but text in the records, and the flag may be a boolean or text,
    // so both are compared as text.
    if (String(flag) === "true") state.underwritingFiles = state.underwritingFiles.filter((one) => String(one.id) !== id);
    return;
  }
  // An address of the phone leads the underwriter nowhere.
  if (!fileAddress.startsWith(`${origins.pages}/oss/`)) refuse("文件尚未上传");
  const { underwritingFiles: all } = state;
  // The new id is one above the highest in use: 8 if that is 7. Without any files it is one above
  // firstId.underwritingFile. The path is kept without the origin, which fileRecord adds again
  // through request.picture.
  all.push({
    id: Math.max(firstId.underwritingFile, ...all.map((one) => one.id)) + 1,
    reservationId: reservation.serviceId,
    category: fileAttribute,
    name: fileName,
    path: fileAddress.slice(origins.pages.length),
  });
  passUnderwriting(reservation);
}
