import { enumType } from "@/common";

const { PROCESSING, SIGNED, REPAYING, ENDED, APPOINT_FAIL } = enumType.invest.statusEnum;

export type ReservationTab = "0" | "1" | "2";

export const tabNames: Record<ReservationTab, string> = { 0: "待受理", 1: "已签约", 2: "预约不成功" };

/** The status that each tab requests. For `PROCESSING`, the server returns all open reservations, accepted or not. */
export const tabStatuses: Record<ReservationTab, number> = { 0: PROCESSING, 1: SIGNED, 2: APPOINT_FAIL };

const laterTabs: Readonly<Record<number, ReservationTab>> = { [SIGNED]: "1", [REPAYING]: "1", [ENDED]: "1", [APPOINT_FAIL]: "2" };

/** Returns the tab that lists reservations with this status. */
export const tabOf = (status = Number.NaN): ReservationTab => laterTabs[status] ?? "0";

export const isTab = (key: string): key is ReservationTab => key in tabNames;
