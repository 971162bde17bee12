export type SqlValue = string | number | null;
export interface Statement {
  sql: string;
  values: SqlValue[];
}
export type Row = Record<string, SqlValue>;

/** Runs all statements, or none of them if one fails. Returns the rows of the last one. Several calls run one after the other. */
export type RunStatements = (statements: readonly Statement[]) => Promise<Row[]>;
