import { fetchMoving } from "./fetchMoving";

const STORE = "files";
const SCHEME = "file://";

/** What couldn't be stored, until the app ends. A phone may be full, and an iPhone may take its storage from an app that has rested. */
const unstored = new Map<string, Blob>();

/**
 * Files that the app keeps on the phone, by path. Their address is "file://" and the path; it says where a
 * file lies only to the operations here.
 */
export const localFiles = {
  /** Replaces what lies at the path. Answers the file's address. */
  async write(path: string, content: Blob): Promise<string> {
    try {
      await request("readwrite", (store) => store.put(content, path));
      unstored.delete(path);
    } catch {
      unstored.set(path, content);
    }
    return SCHEME + path;
  },

  /** The content of any address that leads to a file: one of these, a picked picture, a data address, a web address. */
  async read(address: string): Promise<Blob> {
    if (address.startsWith(SCHEME)) {
      const path = address.slice(SCHEME.length);
      const content: unknown = unstored.get(path) ?? (await request("readonly", (store) => store.get(path)));
      if (content instanceof Blob) return content;
      throw new Error("文件不存在或已被清理");
    }
    const reply = await fetchMoving(address);
    if (!reply.ok) throw new Error("文件读取失败");
    return reply.blob();
  },

  /** An address under which a picture element finds the file. */
  async addressToShow(address: string): Promise<string> {
    return address.startsWith(SCHEME) ? URL.createObjectURL(await localFiles.read(address)) : address;
  },
};

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  const opening = indexedDB.open("tavix");
  opening.addEventListener("upgradeneeded", () => opening.result.createObjectStore(STORE));
  opening.addEventListener("success", () => opening.result.addEventListener("close", () => (database = undefined)));
  return settled(opening);
}

async function request<Result>(mode: IDBTransactionMode, run: (store: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
  database ??= openDatabase();
  // A phone that refuses once may have room at the next try.
  const opened = await database.catch((error: unknown) => {
    database = undefined;
    throw error;
  });
  return settled(run(opened.transaction(STORE, mode).objectStore(STORE)));
}

function settled<Result>(asked: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    asked.addEventListener("success", () => resolve(asked.result));
    asked.addEventListener("error", () => reject(asked.error ?? new Error("手机存储不可用")));
  });
}
