export type SqlValue = string | number | null;
export interface Statement {
  sql: string;
  values: SqlValue[];
}
export type Row = Record<string, SqlValue>;

/** Runs all statements or none, in the order of the calls, and returns the rows of the last one. */
export type RunStatements = (statements: readonly Statement[]) => Promise<Row[]>;
