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
  /** The size of the whole file in bytes, or 0 if it is unknown. */
  totalSize: "integer",
  /** The bytes received since the download was last started or resumed. */
  received: "integer",
  /** The size of the part that is already on the phone, in bytes. */
  lastReceived: "integer",
  /** From "0.00" to "1.00". */
  progress: "varchar(64)",
  downloadStatus: "integer",
  /** The number of downloaded lessons, and the total size of their files. */
  downloadCount: "integer",
  downloadTotalSize: "integer",
  type: "integer",
  /** In bytes per second. */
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
