export const team = {
  department: new URL("../../../img/team/department.svg", import.meta.url).href,
  productSales: new URL("../../../img/team/product-sales.svg", import.meta.url).href,
  problem: new URL("../../../img/team/problem.svg", import.meta.url).href,
  filter: new URL("../../../img/team/filter.svg", import.meta.url).href,
  phone: new URL("../../../img/team/phone.svg", import.meta.url).href,
  search: new URL("../../../img/team/search.svg", import.meta.url).href,
  unfold: new URL("../../../img/team/unfold.svg", import.meta.url).href,
  fold: new URL("../../../img/team/fold.svg", import.meta.url).href,
};
