import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";

/** What came of a partner's customers, as the server counts it. */
export const amountBrought = ({ totalSignAmount }: CooperatingAdviser): string => `${totalSignAmount || 0}万元`;
