/** The server sends ids as numbers; links, pickers and page descriptions carry the same ids as text. */
export type Id = number | string;

/** Calls about one record often name its id `value`. */
export interface ByValue {
  value: Id;
}
