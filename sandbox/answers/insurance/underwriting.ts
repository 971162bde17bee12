import { enumType } from "@/common/enumType";
import type { insurance as calls } from "@/net/calls/insurance";
import type { UnderwritingFile as FileRecord } from "@/net/records/UnderwritingFile";
import { completeUnderwriting } from "../../changes/reservations";
import { isTrue } from "../../platform/isTrue";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { nextId } from "../../seed/nextId";
import type { Reservation } from "../../seed/reservations";
import type { UnderwritingFile } from "../../seed/underwritingFiles";
import { policyIdOf, reservationIdIn } from "../../selectors/policies";
import { ownReservation } from "../../selectors/reservations";
import { answersFor, type Sent } from "../answersFor";
import { reservationToHandle } from "../reservations/reservationToHandle";

const { INSURANCE } = enumType.reservationType.reservationCategory;

const categories: readonly string[] = Object.values(enumType.reservationType.insUploadCategory);

export const underwriting = answersFor<typeof calls>({
  insReservationInfo({ reservationId }, request) {
    const { state, adviser } = request;
    const reservation = ownReservation(state, adviser.id, INSURANCE, reservationId) ?? refuse("预约单不存在或已不在您的名下");
    const files = state.underwritingFiles.filter((file) => file.reservationId === reservation.serviceId);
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
    const [file] = request.files;
    if (!file) return refuse("请选择要上传的文件");
    return { [file.name]: request.picture(await request.storePicture(file, "underwriting")) };
  },

  /** Saves all files or none. */
  insUploadInfo({ fileAddressVOs = [] }, request) {
    const changes = fileAddressVOs.map((file) => prepareChange(file, request));
    for (const change of changes) change();
  },
});

const fileRecord = ({ id, category, name, path }: UnderwritingFile, reservation: Reservation, request: RequestContext): FileRecord => ({
  id: String(id),
  fileAddress: request.picture(path),
  fileAttribute: category,
  fileName: name,
  fileType: name.slice(name.lastIndexOf(".") + 1),
  flag: false,
  resourceId: policyIdOf(reservation),
  extra: "",
});

/** Checks a file and returns a function that saves or deletes it. The reservation is found by the id of its policy, `resourceId`. */
function prepareChange(file: Sent<FileRecord>, request: RequestContext): () => void {
  const { state, origins } = request;
  const { id, resourceId = "", fileAttribute = "", fileName = "", fileAddress = "", flag } = file;
  const reservation = reservationToHandle(request, "上传资料", INSURANCE, reservationIdIn(resourceId));
  const { serviceId: reservationId } = reservation;
  if (id) {
    const isDeleted = (one: UnderwritingFile) => isTrue(flag) && one.reservationId === reservationId && String(one.id) === id;
    return () => void (state.underwritingFiles = state.underwritingFiles.filter((one) => !isDeleted(one)));
  }
  // Refuses files that are only on the phone, because the underwriter can't open them.
  if (!fileAddress.startsWith(`${origins.pagesOrigin}/oss/`)) refuse("文件尚未上传");
  const path = fileAddress.slice(origins.pagesOrigin.length);
  return () => {
    const { underwritingFiles: all } = state;
    // The app sends all files again if it has received no reply.
    if (all.some((one) => one.path === path)) return;
    all.push({
      id: nextId(state, "underwritingFiles"),
      reservationId,
      category: fileAttribute,
      name: fileName,
      path,
    });
    completeUnderwriting(reservation);
  };
}
