import type { Database } from "@sqlite.org/sqlite-wasm";
import { runStatements } from "./runStatements";
import type { Row, Statement } from "./Statement";
import { withDatabase } from "./withDatabase";

export type DatabaseReply = { rows: Row[] } | { error: string };

const LOCK = "database";

/**
 * The statements of this tab that haven't run yet. Only one tab at a time can open the database's files, so each tab
 * closes them again when its statements have run. Other tabs wait for a few milliseconds only.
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
    // Another statement may arrive after the last one has run, but before the lock is released.
    while (waiting.length > 0) await navigator.locks.request(LOCK, () => withDatabase(runWaiting));
    isWorking = false;
  } catch (error) {
    // Makes the page end this worker, which closes its files. Waiting statements fail, and the next one starts a new worker.
    reportError(error);
  }
}

function runWaiting(database: Database): void {
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const { port, statements } = next;
    port.postMessage(run(database, statements));
  }
}

function run(database: Database, statements: readonly Statement[]): DatabaseReply {
  try {
    return { rows: runStatements(database, statements) };
  } catch (error) {
    return { error: String(error) };
  }
}
