import type { NewOwnerEntry } from "@/net/records/OwnerEntry";

/** What an adviser recommends in one place. */
export interface OwnerEntry extends NewOwnerEntry {
  id: number;
  adviserId: number;
  time: number;
}

/** The adviser has left the business card out of the page of something that they share. */
export interface HiddenCard {
  adviserId: number;
  realm: string;
  entityId: string;
}
