/*
 * Maps names to pictures in `marketing/`, where `newAdd` is `new`.
 */
import { picture } from "./picture";

export const marketing = {
  analysis: picture("marketing/analysis"),
  customer: picture("marketing/customer"),
  newAdd: picture("marketing/new"),
  empty: picture("marketing/empty"),
};
