export const strategy = {
  add: new URL("../../../img/strategy/add.svg", import.meta.url).href,
  investor: new URL("../../../img/strategy/investor.svg", import.meta.url).href,
  delete: new URL("../../../img/investor/delete.svg", import.meta.url).href,
  addCategory: new URL("../../../img/strategy/add-category.svg", import.meta.url).href,
  addCategoryDisable: new URL("../../../img/strategy/add-category-disabled.svg", import.meta.url).href,
  sliderCursor: new URL("../../../img/strategy/slider-cursor.svg", import.meta.url).href,
  warn: new URL("../../../img/strategy/warn.svg", import.meta.url).href,
};
