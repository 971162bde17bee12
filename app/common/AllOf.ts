/**
 * Makes the optional fields of a record required, but allows undefined as their value. A function that creates such a record and
 * forgets a field doesn't compile.
 */
export type AllOf<Entry> = { [Field in keyof Required<Entry>]: Entry[Field] };
