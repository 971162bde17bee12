import type { OrmProps } from "../database/Orm";
import { OfflineCourse } from "./OfflineCourse";
import { OfflineCourseMedia } from "./OfflineCourseMedia";

/** The one table of courses that the whole app shares, ready for use. */
export const getOrmCourse = shared(OfflineCourse);

/** The one table of media files that the whole app shares, ready for use. */
export const getOrmCourseMedia = shared(OfflineCourseMedia);

function shared<Table>(TableClass: new (props: Partial<OrmProps>) => Table): () => Promise<Table> {
  let ready: Promise<Table> | undefined;
  return () => {
    ready ??= new Promise((resolve) => {
      const table: Table = new TableClass({
        onStatusChange({ success }) {
          // The next call tries again to create the table.
          if (!success) ready = undefined;
          resolve(table);
        },
      });
    });
    return ready;
  };
}
