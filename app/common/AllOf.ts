/** A record with all its fields, also the optional ones: a copy that leaves one out doesn't compile. The values may be undefined. */
export type AllOf<Entry> = { [Field in keyof Required<Entry>]: Entry[Field] };
