import { CourseCover } from "@/components/Course/CourseCover";
import type { Course } from "@/net/records/Course";
import { DescriptionView } from "../parts/DescriptionView";
import styles from "./TopicHead.module.css";

interface Props {
  /** Missing until at least the title is known. */
  course?: Omit<Course, "id" | "type">;
  /** Whether the whole topic has loaded. Until then, its picture may still be unknown, so no placeholder shows. */
  hasLoaded: boolean;
  onLike: () => void;
  onSave: () => void;
}

export const TopicHead = ({ course, hasLoaded, onLike, onSave }: Props) => (
  <>
    <div className={styles.cover}>
      {(hasLoaded || course?.pictureUrl) && <CourseCover uri={course?.pictureUrl} style={{ height: "100%", borderRadius: 0 }} />}
    </div>
    {course && <DescriptionView data={course} onFavour={onLike} onDownload={onSave} />}
  </>
);
