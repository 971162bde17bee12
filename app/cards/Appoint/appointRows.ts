/*
 * Lists the smaller facts below the figures. Insurances have a fixed list of their own. For the
 * others, one list holds all possible rows in display order, and conditions on category, phase and
 * mode switch some of them off. A row only names its press; the card supplies the handler.
 */
import { convertDate } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import type { ReadReservation } from "@/net/records/Reservation";
import type { AppointMode } from "./AppointMode";
import { phaseOf } from "./phaseOf";

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

interface Row {
  name: string;
  value: string;
  /** The action of a press on the value. */
  press?: "callMobile" | "checkAttachment";
}

/**
 * A date that can't be converted is shown as a dash.
 */
const timeOf = ({ createTime }: ReadReservation) => convertDate(createTime, "yyyymmddhhmmss") ?? "-";
const dayOf = (date: ReadReservation["signDate"]) => convertDate(date, "yyyymmdd") ?? "-";

/** Returns the further facts about a reservation, from top to bottom. */
export function rowsOf(reservation: ReadReservation, mode: AppointMode): Row[] {
  // Insurances leave before the phase is determined, so their rows appear whatever the status is.
  if (reservation.category === INSURANCE) return insuranceRows(reservation);
  const phase = phaseOf(reservation, mode);
  if (!phase) return [];
  const isInvestment = reservation.category !== BUSINESS;
  // Open and refused investments show their files in every mode, signed ones only on request.
  // Orders have none.
  const hasFiles = isInvestment && (phase !== "signed" || mode.showAttachment);
  // A condition that fails leaves false or undefined in its place, so the order of the others
  // isn't affected.
  const rows: (Row | false | undefined)[] = [
    { name: "提交时间", value: timeOf(reservation) },
    isInvestment && { name: "预购时间", value: dayOf(reservation.reservationDate) },
    numberRow(mode.isDisclosure ? reservation.mobile : reservation.customerInfo?.mobile),
    hasFiles && { name: "相关附件", value: "查看", press: "checkAttachment" },
    { name: "备注信息", value: reservation.memo || "无" },
    phase === "signed" && { name: "签约日期", value: signDayOf(reservation, mode) },
    { name: "当前状态", value: stateOf(reservation, mode) },
    phase === "refused" && { name: "不成功原因", value: reservation.rejectReason || "-" },
  ];
  // Comparing with both values lets TypeScript infer that only rows remain.
  return rows.filter((row) => row !== false && row !== undefined);
}

/**
 * A missing memo is a dash here, but 无 in the other list.
 */
function insuranceRows(reservation: ReadReservation): Row[] {
  const { otherInfo, businessStatusName, memo } = reservation;
  return [
    { name: "预约单创建时间", value: timeOf(reservation) },
    { name: "投保人姓名", value: otherInfo?.ownerName || "-" },
    { name: "被保人姓名", value: otherInfo?.insuredName || "-" },
    { name: "状态", value: businessStatusName || "-" },
    { name: "备注信息", value: memo || "-" },
  ];
}

/** Only an existing number can be dialled. */
const numberRow = (mobile?: string): Row => ({ name: "联系方式", ...(mobile ? { value: mobile, press: "callMobile" } : { value: "-" }) });

function signDayOf({ category, signDate, performanceDate }: ReadReservation, { isDisclosure }: AppointMode): string {
  // Disclosed investments have their signing day in `performanceDate`. If that is missing, the
  // value stays blank, while the others show a dash.
  if (!isDisclosure || category === BUSINESS) return dayOf(signDate);
  return convertDate(performanceDate, "yyyymmdd") ?? "";
}

function stateOf({ category, status, businessStatusName }: ReadReservation, { isDisclosure }: AppointMode): string {
  // A disclosed investment has its state as a code, so the name is looked up: 4 becomes 回款中. Other
  // records bring the name along.
  const name = isDisclosure && category !== BUSINESS ? enumType.invest.status[status ?? ""] : businessStatusName;
  return name || "-";
}
