import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";

/** A missing total sets no limit. */
export const isOpenForReservations = ({ canReservationStatus, totalReservedAmount, reserveTotalPeople }: ConfiguredProductDetail) =>
  Boolean(canReservationStatus) && totalReservedAmount !== 0 && reserveTotalPeople !== 0;
