import { asNumber } from "@/common/outsideValues";
import type { LeadsReply } from "@/net/call";
import type { Page } from "@/net/records/Page";

/** Returns the number of rows on all pages, or undefined if the call has failed. */
export const totalIn = ({ success, param }: LeadsReply<Page<unknown>>): number | undefined =>
  success ? (asNumber(param?.totalElements) ?? 0) : undefined;
