import { env } from "@/common/env";
import type { FieldsOf, OrmProps, StoredRow } from "../database/Orm";
import { SQLite } from "../database/SQLite";
import { DownloadTable } from "./DownloadTable";

const columns = {
  serial: "integer primary key autoincrement",
  /** The lesson's id. Null in the row of a course that has only one file. */
  id: "varchar(64)",
  userId: "varchar(64)",
  courseId: "varchar(64)",
  /** "MEDIA" for a file, "CHAPTER" for a section's name. */
  structure: "varchar(16)",
  media: "varchar(16)",
  title: "varchar(64)",
  uri: "varchar(512)",
  pictureUrl: "varchar(512)",
  parentId: "varchar(64)",
  duration: "integer",
  totalSize: "integer",
  timeCreated: "integer",
  timeLastUpdated: "integer",
  path: "varchar(2083)",
  received: "integer",
  lastReceived: "integer",
  progress: "varchar(64)",
  current: "integer",
  downloadStatus: "integer",
  chapterIndex: "integer",
  mediaIndex: "integer",
  className: "varchar(64)",
  classUrl: "varchar(512)",
  classDuration: "integer",
  type: "integer",
  isMuti: "boolean",
  speed: "integer",
  taskId: "varchar(128)",
} as const;

export type OfflineCourseMediaRow = StoredRow<typeof columns>;
export type OfflineCourseMediaFields = FieldsOf<typeof columns>;

/** One row for each lesson, for the file of a course that has only one, and for the name of each section. */
export class OfflineCourseMedia extends DownloadTable<typeof columns> {
  static override alias = "t_user_offline_course_media";
  static override baseProps: OrmProps = { database: new SQLite(), version: "20200111", build: env.sqlite.version.number };
  static override modelTypes = columns;

  protected override key({ id, userId, courseId }: OfflineCourseMediaFields) {
    return { id, userId, courseId };
  }

  /** If several records have the same key, only one row is stored. */
  async saveOrUpdateAll(records: readonly OfflineCourseMediaFields[]): Promise<{ success: boolean }> {
    const results = await Promise.all(records.map((record) => this.saveOrUpdate(record)));
    return { success: results.every(({ success }) => success) };
  }
}
