import openSqlite from "@sqlite.org/sqlite-wasm";
import { historyTable } from "./historyTable";
import { runStatements } from "./runStatements";
import type { RunStatements } from "./Statement";

const { oo1 } = await openSqlite();
const database = new oo1.DB(":memory:");
database.exec(historyTable.create().sql);

/** An in-memory database for unit tests, which have no workers. */
export const runInMemory: RunStatements = async (statements) => runStatements(database, statements);
