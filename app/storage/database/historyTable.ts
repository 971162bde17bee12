import { TableSql } from "./TableSql";

/** The table of watched courses. Unlike other tables, it has no version in its name, so its rows stay after every update. */
export const historyTable = new TableSql("t_user_course_history", {
  serial: "integer primary key autoincrement",
  userId: "varchar(64)",
  courseId: "varchar(64)",
  /** The lesson that was played. */
  relationId: "varchar(64)",
  title: "varchar(64)",
  pictureUrl: "varchar(512)",
  type: "integer",
  /** `playSeconds` and `videoTimeSeconds` are in milliseconds, like the server's fields of these names. */
  playSeconds: "integer",
  videoTimeSeconds: "integer",
  timeCreated: "integer",
  timeLastUpdated: "integer",
});
