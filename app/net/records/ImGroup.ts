import type { Id } from "./Id";

export interface ImGroupInfo {
  groupId: string;
  name?: string;
  /** The account of its owner, who alone may rename it. */
  ownerAccount?: string;
}

export interface ImGroupMember {
  id: Id;
  image?: string;
  nick?: string;
  identifier: string;
}
