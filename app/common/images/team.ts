/*
 * Maps names to pictures in `team/`. The theme replaces `department`, `productSales` and `phone`,
 * and leaves the others.
 */
import { picture } from "./picture";

export const team = {
  department: picture("team/department"),
  productSales: picture("team/product-sales"),
  problem: picture("team/problem"),
  filter: picture("team/filter"),
  phone: picture("team/phone"),
  search: picture("team/search"),
  unfold: picture("team/unfold"),
  fold: picture("team/fold"),
};
