/** Makes a table that can be read with any number or text from the server. Unknown codes return undefined, even "constructor". */
export function byCode<const Table extends object>(table: Table): Table & Readonly<Record<string, Table[keyof Table]>> {
  return Object.assign(Object.create(null), table) as Table & Readonly<Record<string, Table[keyof Table]>>;
}
