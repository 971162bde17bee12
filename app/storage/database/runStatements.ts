import type { Database } from "@sqlite.org/sqlite-wasm";
import type { Row, Statement } from "./Statement";

/** Runs all statements or none. Returns the rows of the last one, keyed by column. */
export function runStatements(database: Database, statements: readonly Statement[]): Row[] {
  return database.transaction(() => {
    let rows: Row[] = [];
    for (const { sql, values } of statements) {
      const bind = values.length > 0 ? values : undefined;
      rows = database.exec({ sql, bind, rowMode: "object", returnValue: "resultRows" }) as Row[];
    }
    return rows;
  });
}
