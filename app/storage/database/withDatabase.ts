import openSqlite, { type Database, type SAHPoolUtil } from "@sqlite.org/sqlite-wasm";
import { openInPlace } from "@/native/files/fileAccess";
import { historyTable } from "./historyTable";

const DIRECTORY = "databases";
/** The database, its journal and room for a temporary file. */
const CAPACITY = 3;

let pool: SAHPoolUtil | undefined;

/**
 * Opens the database for one use and gives its files back. The caller holds the database's lock. After a failure some
 * files may stay open until the worker ends.
 */
export async function withDatabase(use: (database: Database) => void): Promise<void> {
  const root = await navigator.storage.getDirectory();
  await untilReleased(await root.getDirectoryHandle(DIRECTORY, { create: true }));
  const isFirst = pool === undefined;
  pool = pool ? await pool.unpauseVfs() : await installPool();
  try {
    const database = new pool.OpfsSAHPoolDb("/database");
    try {
      if (isFirst) database.exec(historyTable.create().sql);
      use(database);
    } finally {
      database.close();
    }
  } finally {
    pool.pauseVfs();
  }
}

async function installPool(): Promise<SAHPoolUtil> {
  // SQLite also tries another way to store files, which needs headers that no server of ours sends, and warns of it.
  Object.assign(globalThis, { sqlite3ApiConfig: { warn: () => {} } });
  const sqlite = await openSqlite();
  const options = { directory: DIRECTORY, initialCapacity: CAPACITY, forceReinitIfPreviouslyFailed: true };
  const installed = await sqlite.installOpfsSAHPoolVfs(options);
  // Only some of the files exist if the app was closed while they were being created.
  await installed.reserveMinimumCapacity(CAPACITY);
  return installed;
}

/**
 * The files of a tab that was closed in the middle of its work can stay taken for longer than its lock. The
 * pool must not meet them: when it can't take every file at its installation, it deletes them all.
 */
async function untilReleased(directory: FileSystemDirectoryHandle): Promise<void> {
  const tries: Promise<void>[] = [];
  for await (const entry of directory.values()) {
    if (entry.kind === "directory") tries.push(untilReleased(entry as FileSystemDirectoryHandle));
    else tries.push(openInPlace(entry as FileSystemFileHandle).then((file) => file.close()));
  }
  await Promise.all(tries);
}
