import { md5 } from "js-md5";
import type { User } from "@/common/User";
import { fileDirectory } from "@/native/files/fileAccess";
import { files } from "@/native/files/files";
import * as downloadManager from "@/storage/downloads/downloadManager";
import type { Media } from "@/storage/downloads/downloadRecords";
import { getOrmCourse, getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { userStorage } from "@/storage/userStorage";

/** The functions that the tests call in the page: the app's storage of offline courses, without the rest of the app. */
const offline = {
  ...downloadManager,
  getOrmCourse,
  getOrmCourseMedia,
  signIn: (id: number) => userStorage.saveUser({ id, token: "token" } as User),

  /** Returns the lesson's row in the database, and the current size of its file. */
  async rowOf({ id, courseId }: Media) {
    const row = await (await getOrmCourseMedia()).getBy({ id, courseId, userId: 7 });
    return row && { ...row, fileSize: await files.size(row.path ?? "") };
  },

  /** Returns all file names that begin with the name of this file. */
  async filesWith(path: string): Promise<string[]> {
    const [directory, name] = await fileDirectory(path);
    const names: string[] = [];
    for await (const entry of directory.keys()) if (entry.startsWith(name)) names.push(entry);
    return names;
  },

  async digest(path: string): Promise<string> {
    const digest = md5.create();
    const reader = (await files.open(path)).stream().getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) digest.update(part.value);
    return digest.hex();
  },
};

export type Offline = typeof offline;

declare global {
  var offline: Offline;
}

globalThis.offline = offline;
