import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A customer has asked for an appointment through something the adviser shared. */
export interface Notice {
  /** A `noticeSource`: what kind of thing it was. */
  source: number;
  createTime?: DateValue;
  /** The customer's `id`, whatever the name says. */
  investorId?: number;
  investorName?: string;
  wechatPic?: string;
  objId?: Id;
  objName?: string;
  /** Of a product: its `productFirstProperty`. */
  productType?: number;
  newTemplate?: number;
  /** Of an article. */
  subscribeCategory?: string;
  /** Of an education item: "TOPIC" for a topic. */
  ieType?: string;
}
