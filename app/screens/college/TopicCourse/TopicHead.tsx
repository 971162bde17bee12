import { RemotePicture } from "@/components/Image/RemotePicture";
import type { Course } from "@/net/records/Course";
import { DescriptionView } from "../parts/DescriptionView";
import styles from "./TopicHead.module.css";

interface Props {
  /** Missing until at least the title is known. */
  course?: Omit<Course, "id" | "type">;
  onLike: () => void;
  onSave: () => void;
}

export const TopicHead = ({ course, onLike, onSave }: Props) => (
  <>
    <div className={styles.cover}>
      <RemotePicture uri={course?.pictureUrl} />
    </div>
    {course && <DescriptionView data={course} onFavour={onLike} onDownload={onSave} />}
  </>
);
