import type { OrmProps } from "../database/Orm";
import { OfflineCourse } from "./OfflineCourse";
import { OfflineCourseMedia } from "./OfflineCourseMedia";

/** Returns the table of courses when it is ready. The whole app shares it. */
export const getOrmCourse = shared(OfflineCourse);

/** Returns the table of media files when it is ready. The whole app shares it. */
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
