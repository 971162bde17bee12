/** The adviser's fees for an insurance product. */
export interface InsuranceRates {
  productName: string;
  rateList?: InsuranceRate[];
  /** HTML. */
  discountRate?: string;
}

/** The service fees for the first five years, in percent. */
export interface InsuranceRate {
  /** In years. */
  paymentPeriod: number | string;
  firstServiceCharge?: number | string;
  secondServiceCharge?: number | string;
  thirdServiceCharge?: number | string;
  fourthServiceCharge?: number | string;
  fifthServiceCharge?: number | string;
}
