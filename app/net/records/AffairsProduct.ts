import type { Id } from "./Id";

/** A transaction service ("事务服务"). The server calls these services LM. */
export interface AffairsProduct {
  id: Id;
  outId?: string;
  name: string;
  /** The name in recommendations below articles. Only these contain `smallPic` and `tags`. */
  prdName?: string;
  /** The id of its category. */
  typeId?: Id;
  defaultPictureAddress?: string;
  smallPic?: string;
  /** A text such as "3万元起" or "面议". */
  price?: string;
  /** 1 while it is offered. */
  productStatus?: number;
  productStatusStr?: string;
  countryStr?: string;
  /** 2 if there is marketing material. */
  materialMarket?: number;
  productLabelVoList?: AffairsLabel[];
  tags?: string[];
}

/** Some replies contain a record, others only the text. */
export type AffairsLabel = { name?: string } | string;
