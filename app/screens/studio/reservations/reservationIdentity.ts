import type { ReadReservation, Reservation } from "@/net/records/Reservation";

export const isSameReservation = (one: Reservation, other: Reservation): boolean => one.id === other.id && one.no === other.no;

/** Adds the customer and the number to a question, because rows may move just before the adviser presses one. */
export const questionAbout = ({ customerInfo, customerName, no }: ReadReservation, question: string): string =>
  [question, [customerInfo?.name ?? customerName, no].filter(Boolean).join(" ")].filter(Boolean).join("\n");
