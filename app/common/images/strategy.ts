/*
 * Maps names to pictures in `strategy/`, except for `delete`, which lies in `investor/`. The theme
 * replaces only `addCategory`.
 */
import { picture } from "./picture";

export const strategy = {
  add: picture("strategy/add"),
  investor: picture("strategy/investor"),
  delete: picture("investor/delete"),
  addCategory: picture("strategy/add-category"),
  addCategoryDisable: picture("strategy/add-category-disabled"),
  sliderCursor: picture("strategy/slider-cursor"),
  warn: picture("strategy/warn"),
};
