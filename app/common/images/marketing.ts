export const marketing = {
  analysis: new URL("../../../img/marketing/analysis.svg", import.meta.url).href,
  customer: new URL("../../../img/marketing/customer.svg", import.meta.url).href,
  newAdd: new URL("../../../img/marketing/new.svg", import.meta.url).href,
  empty: new URL("../../../img/marketing/empty.svg", import.meta.url).href,
};
