import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";

/** Returns the total amount that a partner's customers have signed. */
export const signAmountText = ({ totalSignAmount }: CooperatingAdviser): string => `${totalSignAmount || 0}万元`;
