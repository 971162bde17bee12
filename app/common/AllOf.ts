/**
 * Makes the optional fields of a record required, but allows undefined as their value. A copy that leaves out a field then
 * doesn't compile.
 */
export type AllOf<Entry> = { [Field in keyof Required<Entry>]: Entry[Field] };
