import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A customer's request for an appointment, made through something that the adviser has shared. */
export interface Notice {
  /** The kind of content that was shared, a value of `noticeSource`. */
  source: number;
  createTime?: DateValue;
  /** The `id` of the `Customer`, not the `investorId`. */
  investorId?: number;
  investorName?: string;
  wechatPic?: string;
  objId?: Id;
  objName?: string;
  /** For a product: its `productFirstProperty`. */
  productType?: number;
  newTemplate?: number;
  /** For an article: its category. */
  subscribeCategory?: string;
  /** For an education item: "TOPIC" if it is a topic. */
  ieType?: string;
}
