import type { ReadReservation, Reservation } from "@/net/records/Reservation";

export const isSameReservation = (one: Reservation, other: Reservation): boolean => one.id === other.id && one.no === other.no;

/**
 * Adds the customer and the reservation's number to a question. Rows may move just before a press, so the adviser must see
 * which one is meant.
 */
export const questionAbout = ({ customerInfo, customerName, no }: ReadReservation, question: string): string =>
  [question, [customerInfo?.name ?? customerName, no].filter(Boolean).join(" ")].filter(Boolean).join("\n");
