import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A visitor who may become a customer. */
export interface Clue {
  wechatInfoId: string;
  /** The clue's own id, not a customer's. The clue's communication records contain this id. */
  investorId?: Id;
  /** The id by which the visitor's preferences can be loaded. */
  unionid?: string;
  nickName?: string;
  wechat?: { nickname?: string };
  avatar?: string;
  accessTimes?: number;
  lastAccessTime?: DateValue;
  /** True once the clue is a customer; `registerId` is that customer's id. */
  register?: boolean;
  registerId?: Id;
  registerTypeStr?: string;
  /** The spelling is the server's. */
  timeLastRegisted?: DateValue;
}

export interface ClueMessage {
  id: number;
  avatar?: string;
  description?: string;
  /** Date and time joined by "T". */
  accessTime?: string;
}

/** A communication record of a clue or a visitor. */
export interface ClueTracking {
  timeNotified?: DateValue | null;
  timeCreated?: DateValue;
  description?: string;
}

export interface NewClueTracking {
  /** "YYYY-MM-DDTHH:mm:ss", in local time. */
  timeNotified: string | null;
  tracking: { investorId: Id; status: "PUBLISHED"; description: string };
}
