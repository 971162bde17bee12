import { env } from "@/common/env";
import type { FieldsOf, OrmProps, StoredRow } from "../database/Orm";
import { SQLite } from "../database/SQLite";
import { DownloadTable } from "./DownloadTable";

const columns = {
  serial: "integer primary key autoincrement",
  id: "integer",
  userId: "varchar(64)",
  title: "varchar(64)",
  author: "varchar(64)",
  summary: "varchar(2048)",
  content: "varchar(2048)",
  pictureUrl: "varchar(64)",
  videoUrl: "varchar(64)",
  videoName: "varchar(64)",
  isMuti: "integer",
  path: "varchar(2083)",
  /** Of the whole file; 0 while it is unknown. */
  totalSize: "integer",
  /** Bytes of the current transfer: a resumed one begins at 0. */
  received: "integer",
  /** Bytes of the file on disk. */
  lastReceived: "integer",
  /** From "0.00" to "1.00". */
  progress: "varchar(64)",
  downloadStatus: "integer",
  /** How many lessons are done, and how large their files are together. */
  downloadCount: "integer",
  downloadTotalSize: "integer",
  type: "integer",
  /** Bytes of the last second. */
  speed: "integer",
  taskId: "varchar(128)",
} as const;

export type OfflineCourseRow = StoredRow<typeof columns>;
export type OfflineCourseFields = FieldsOf<typeof columns>;

/** One row for each course whose download a user has started. */
export class OfflineCourse extends DownloadTable<typeof columns> {
  static override alias = "t_user_offline_course";
  static override baseProps: OrmProps = { database: new SQLite(), version: "20200110", build: env.sqlite.version.number };
  static override modelTypes = columns;

  protected override key({ userId, id }: OfflineCourseFields) {
    return { userId, id };
  }
}
