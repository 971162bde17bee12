/**
 * A table that is read by what the server sends: any number or text may be looked up in it, and a
 * code that the table doesn't know gives undefined.
 */
export function byCode<const Table extends object>(table: Table): Table & Readonly<Record<string, Table[keyof Table]>> {
  return table as Table & Readonly<Record<string, Table[keyof Table]>>;
}
