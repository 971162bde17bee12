import { RemotePicture } from "@/components/Image/RemotePicture";
import type { Course } from "@/net/records/Course";
import { DescriptionView } from "../parts/DescriptionView";
import styles from "./TopicHead.module.css";

interface Props {
  course: Pick<Course, "title" | "pictureUrl">;
  onLike: () => void;
  onSave: () => void;
}

export const TopicHead = ({ course, onLike, onSave }: Props) => (
  <>
    <div className={styles.cover}>
      <RemotePicture uri={course.pictureUrl} />
    </div>
    <DescriptionView data={course} onFavour={onLike} onDownload={onSave} />
  </>
);
