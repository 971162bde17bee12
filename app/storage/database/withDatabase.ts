import openSqlite, { type Database, type SAHPoolUtil } from "@sqlite.org/sqlite-wasm";
import { openInPlace } from "@/native/files/fileAccess";
import { historyTable } from "./historyTable";

const DIRECTORY = "databases";
/** The number of files: the database, its journal and a temporary file. */
const CAPACITY = 3;

let pool: SAHPoolUtil | undefined;

/**
 * Opens the database, calls `use` and closes the files again. The caller must hold the database's lock. After an error,
 * some files may stay open until the worker ends.
 */
export async function withDatabase(use: (database: Database) => void): Promise<void> {
  const root = await navigator.storage.getDirectory();
  await waitUntilReleased(await root.getDirectoryHandle(DIRECTORY, { create: true }));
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
  // Hides SQLite's warning about another way of storing files, which isn't used here and needs special response headers.
  Object.assign(globalThis, { sqlite3ApiConfig: { warn: () => {} } });
  const sqlite = await openSqlite();
  const options = { directory: DIRECTORY, initialCapacity: CAPACITY, forceReinitIfPreviouslyFailed: true };
  const installed = await sqlite.installOpfsSAHPoolVfs(options);
  // Creates missing files, because the app may have been closed while they were being created.
  await installed.reserveMinimumCapacity(CAPACITY);
  return installed;
}

/**
 * Waits until all files can be opened. If a tab was closed during its work, its files stay locked for a moment. `installPool`
 * would delete all files if it couldn't open one of them.
 */
async function waitUntilReleased(directory: FileSystemDirectoryHandle): Promise<void> {
  const openings: Promise<void>[] = [];
  for await (const entry of directory.values()) {
    if (entry.kind === "directory") openings.push(waitUntilReleased(entry as FileSystemDirectoryHandle));
    else openings.push(openInPlace(entry as FileSystemFileHandle).then((file) => file.close()));
  }
  await Promise.all(openings);
}
