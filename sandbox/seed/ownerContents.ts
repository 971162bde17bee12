import type { NewOwnerContent } from "@/net/records/OwnerContent";

/** An article that an adviser has made a page of their own of, to forward it. Its addresses may be paths of the sandbox's own. */
export interface OwnerContent extends NewOwnerContent {
  id: number;
  adviserId: number;
  time: number;
  /** Its page still has visitors, who are told so. */
  isDeleted?: true;
}
