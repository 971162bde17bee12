import type { Id } from "./Id";

/** A transaction service ("事务服务"), the line that the server calls LM. */
export interface AffairsProduct {
  id: Id;
  outId?: string;
  name: string;
  /** What the recommendations below articles call it, as `smallPic` and `tags`. */
  prdName?: string;
  /** Its category. */
  typeId?: Id;
  defaultPictureAddress?: string;
  smallPic?: string;
  /** A figure followed by its unit. */
  price?: string;
  /** 1 while it is offered. */
  productStatus?: number;
  productStatusStr?: string;
  countryStr?: string;
  /** 2 when there is marketing material. */
  materialMarket?: number;
  productLabelVoList?: AffairsLabel[];
  tags?: string[];
}

/** A record in some replies, the bare text in others. */
export type AffairsLabel = { name?: string } | string;
