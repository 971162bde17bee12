/** An enterprise of the Plexa edition, chosen by its short code. It is stored as the server sends it. */
export interface EnterpriseInfo {
  shortCode: string;
  code?: string;
  /** The short name. */
  shortBy?: string;
  fullName?: string;
  logo?: string;
  /** The base address of the enterprise's services. */
  domainAddr: string;
  /** The base address of the enterprise's pages for customers. */
  investorAddr: string;
}
