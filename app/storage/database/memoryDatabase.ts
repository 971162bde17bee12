import openSqlite from "@sqlite.org/sqlite-wasm";
import { historyTable } from "./historyTable";
import { runStatements } from "./runStatements";
import type { RunStatements } from "./Statement";

const { oo1 } = await openSqlite();
const database = new oo1.DB(":memory:");
database.exec(historyTable.create().sql);

/** The database for where there are no workers: unit tests. It goes when the process ends. */
export const runInMemory: RunStatements = async (statements) => runStatements(database, statements);
