/** An enterprise of the Plexa edition, chosen by its short code. */
export interface EnterpriseInfo {
  shortCode: string;
  /** The enterprise's service base address. */
  domainAddr: string;
  /** The base address of its H5 site. */
  investorAddr: string;
  name?: string;
  logo?: string;
}
