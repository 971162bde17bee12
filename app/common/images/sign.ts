export const sign = {
  signRecord1: new URL("../../../img/sign/sign-record-1.svg", import.meta.url).href,
  signRecord2: new URL("../../../img/sign/sign-record-2.svg", import.meta.url).href,
  signRecord3: new URL("../../../img/sign/sign-record-3.svg", import.meta.url).href,
  signRecord4: new URL("../../../img/sign/sign-record-4.svg", import.meta.url).href,
  investment: new URL("../../../img/sign/investment.svg", import.meta.url).href,
  insurance: new URL("../../../img/sign/insurance.svg", import.meta.url).href,
  affair: new URL("../../../img/sign/affair.svg", import.meta.url).href,
  bank: new URL("../../../img/sign/bank.svg", import.meta.url).href,
};
