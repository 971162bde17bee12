/**
 * A table that is read by what the server sends: any number or text may be looked up in it, and whatever the table
 * doesn't know gives undefined, "constructor" as well.
 */
export function byCode<const Table extends object>(table: Table): Table & Readonly<Record<string, Table[keyof Table]>> {
  return Object.assign(Object.create(null), table) as Table & Readonly<Record<string, Table[keyof Table]>>;
}
