import type { EducationCourse } from "@/net/records/EducationCourse";
import type { EducationAudio } from "../audio/EducationAudio";
import { AudioCoverView } from "../parts/educationSections";
import { AudioBar, type Steps } from "./AudioBar";
import { ItemTexts, type ItemViewProps } from "./ItemTexts";
import styles from "./ItemView.module.css";

interface Props extends ItemViewProps, Steps {
  audio: EducationAudio;
  topic?: EducationCourse;
  onScroll: (offset: number) => void;
}

/** The page of an audio. The player stays at the top while the texts scroll. */
export function AudioView({ course, topic, isLoading, audio, previous, next, onScroll, onOpenFile }: Props) {
  const cover = { ...course, verticalPicUrl: course.verticalPicUrl || topic?.verticalPicUrl };
  return (
    <div className={styles.texts} onScroll={({ currentTarget }) => onScroll(currentTarget.scrollTop)}>
      <AudioCoverView course={cover} isLoading={isLoading} />
      <AudioBar audio={audio} previous={previous} next={next} />
      {!isLoading && <ItemTexts course={course} onOpenFile={onOpenFile} />}
    </div>
  );
}
