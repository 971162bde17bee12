/** The column of a record's field: "userId" gives "user_id". */
export const toNameUnderLine = (field: string) => field.replace(/[A-Z]/g, "_$&").toLowerCase();

/** The field of a column: "user_id" gives "userId". */
export const toCamel = (column: string) => column.replace(/_([a-z])/g, (_match, letter: string) => letter.toUpperCase());

/** "Report.PDF" gives ".pdf". */
export function extension(fileName: string): string | undefined {
  const point = fileName.lastIndexOf(".");
  return point < 0 ? undefined : fileName.slice(point).toLowerCase();
}

/** A name that is as long or longer keeps so many characters. */
export const shortened = (name: string | undefined, length: number) =>
  name && name.length >= length ? `${name.slice(0, length)}...` : name;
