import type { Id } from "./Id";

/** A transaction service ("事务服务"), the line that the server calls LM. */
export interface AffairsProduct {
  id: Id;
  outId?: string;
  name: string;
  /** Its category. */
  typeId?: Id;
  defaultPictureAddress?: string;
  /** A figure followed by its unit. */
  price?: string;
  /** 1 while it is offered. */
  productStatus?: number;
  productStatusStr?: string;
  countryStr?: string;
  /** 2 when there is marketing material. */
  materialMarket?: number;
  productLabelVoList?: { name: string }[];
}
