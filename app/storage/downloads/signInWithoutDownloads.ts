import type { User } from "@/common/User";
import { userStorage } from "../userStorage";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";

/** For tests: signs in the adviser 7, and deletes all downloads. */
export async function signInWithoutDownloads(): Promise<void> {
  await userStorage.saveUser({ id: 7, token: "token" } as User);
  const tables = await Promise.all([getOrmCourse(), getOrmCourseMedia()]);
  await Promise.all(tables.map((table) => table.execute(`delete from ${table.alias}`)));
}
