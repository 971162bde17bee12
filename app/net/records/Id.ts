/** The server sends ids as numbers; links, pickers and the page configuration carry the same ids as text. */
export type Id = number | string;

/** The parameter of many calls about one record: `value` is the record's id. */
export interface ByValue {
  value: Id;
}
