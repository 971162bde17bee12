import { toCamel } from "@/common/displayText/names";
import { runInWorker } from "./runInWorker";
import type { Row, RunStatements, SqlValue, Statement } from "./Statement";

export type StatementResult = { success: true } | { success: false; error: unknown };
export type QueryResult = { success: true; param: Row[] } | { success: false; err: unknown };
export interface OpenStatus {
  success: boolean;
  status: "INITIALIZED" | "FINISHED";
  err?: unknown;
}

/**
 * A connection to the local database. It opens at the first statement, so that creating it doesn't delay the app's start.
 * Errors are returned, not thrown.
 */
export class SQLite {
  db: RunStatements | undefined;
  status: OpenStatus = { success: false, status: "INITIALIZED" };
  #opening: Promise<void> | undefined;

  async init(): Promise<void> {
    this.status = await this.open();
  }

  async open(): Promise<OpenStatus> {
    try {
      const run = typeof Worker === "undefined" ? (await import("./memoryDatabase")).runInMemory : runInWorker;
      await run([]);
      this.db = run;
      return { success: true, status: "FINISHED" };
    } catch (err) {
      return { success: false, status: "FINISHED", err };
    }
  }

  execute(sql: string, values: SqlValue[] = []): Promise<StatementResult> {
    return this.executeAll([{ sql, values }]);
  }

  /** Runs several statements as one transaction, which no other tab can interrupt. */
  async executeAll(statements: readonly Statement[]): Promise<StatementResult> {
    try {
      await this.#run(statements);
      return { success: true };
    } catch (error) {
      return { success: false, error };
    }
  }

  /** Returns the rows, keyed by field name. */
  async select(sql: string, values: SqlValue[] = []): Promise<QueryResult> {
    try {
      const rows = await this.#run([{ sql, values }]);
      return { success: true, param: rows.map(withFieldNames) };
    } catch (err) {
      return { success: false, err };
    }
  }

  async #run(statements: readonly Statement[]): Promise<Row[]> {
    this.#opening ??= this.init();
    await this.#opening;
    if (this.db) return this.db(statements);
    // The next statement tries again, as the phone may have free storage by then.
    this.#opening = undefined;
    throw this.status.err;
  }
}

const withFieldNames = (row: Row): Row => Object.fromEntries(Object.entries(row).map(([column, value]) => [toCamel(column), value]));
