/** Converts the name of a field to that of its database column, "userId" to "user_id". */
export const toNameUnderLine = (field: string) => field.replace(/[A-Z]/g, "_$&").toLowerCase();

/** Converts the name of a database column to that of its field, "user_id" to "userId". */
export const toCamel = (column: string) => column.replace(/_([a-z])/g, (_match, letter: string) => letter.toUpperCase());

/** Returns ".pdf" for "Report.PDF". */
export function extension(fileName: string): string | undefined {
  const point = fileName.lastIndexOf(".");
  return point < 0 ? undefined : fileName.slice(point).toLowerCase();
}

/** Cuts a name that has at least `length` characters, and adds "...". */
export const shortened = (name: string | undefined, length: number) =>
  name && name.length >= length ? `${name.slice(0, length)}...` : name;
