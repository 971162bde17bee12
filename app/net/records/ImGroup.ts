import type { Id } from "./Id";

export interface ImGroupInfo {
  groupId: string;
  name?: string;
  /** The owner's account. Only the owner may rename the group. */
  ownerAccount?: string;
}

export interface ImGroupMember {
  id: Id;
  image?: string;
  nick?: string;
  identifier: string;
}
