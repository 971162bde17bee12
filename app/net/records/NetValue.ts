/**
 * Pairs a day with its value as text; the number may be missing.
 */
export interface NetValue {
  /** "YYYY-MM-DD". */
  date: string;
  value?: number;
  netValueStr: string;
}
