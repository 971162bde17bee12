/** An enterprise of the Plexa edition, which advisers choose by its short code. The field names are the server's. */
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
