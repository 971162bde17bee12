import type { Database } from "@sqlite.org/sqlite-wasm";
import { runStatements } from "./runStatements";
import type { Row, Statement } from "./Statement";
import { withDatabase } from "./withDatabase";

export type DatabaseAnswer = { rows: Row[] } | { error: string };

const LOCK = "database";

/**
 * Only one tab at a time can hold the database's files. So a tab takes them for what it has to do at the
 * moment and lets go: the others wait a few milliseconds, each sees what the others wrote, and a tab that
 * dies leaves nothing to take over.
 */
const waiting: { statements: readonly Statement[]; port: MessagePort }[] = [];
let isWorking = false;

addEventListener("message", ({ data, ports }: MessageEvent<readonly Statement[]>) => {
  waiting.push({ statements: data, port: ports[0]! });
  if (!isWorking) void work();
});

async function work(): Promise<void> {
  isWorking = true;
  try {
    // A statement may come after the others were answered, and before the lock is released.
    while (waiting.length > 0) await navigator.locks.request(LOCK, () => withDatabase(answerAll));
    isWorking = false;
  } catch (error) {
    // The page then ends this worker, which closes its files. Waiting statements fail, and the next one starts a new worker.
    reportError(error);
  }
}

function answerAll(database: Database): void {
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const { port, statements } = next;
    port.postMessage(answer(database, statements));
  }
}

function answer(database: Database, statements: readonly Statement[]): DatabaseAnswer {
  try {
    return { rows: runStatements(database, statements) };
  } catch (error) {
    return { error: String(error) };
  }
}
