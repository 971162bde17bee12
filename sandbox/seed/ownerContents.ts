import type { NewOwnerContent } from "@/net/records/OwnerContent";

/** An article that an adviser has made a page of their own of, to forward it. */
export interface OwnerContent extends NewOwnerContent {
  id: number;
  adviserId: number;
  time: number;
}
