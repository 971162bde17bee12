import { TableSql } from "./TableSql";

/** The one table that every database holds from its first start. Its name carries no version. */
export const historyTable = new TableSql("t_user_course_history", {
  serial: "integer primary key autoincrement",
  userId: "varchar(64)",
  courseId: "varchar(64)",
  /** The lesson that was played. */
  relationId: "varchar(64)",
  title: "varchar(64)",
  pictureUrl: "varchar(512)",
  type: "integer",
  /** Both in milliseconds, as the server counts them. */
  playSeconds: "integer",
  videoTimeSeconds: "integer",
  timeCreated: "integer",
  timeLastUpdated: "integer",
});
