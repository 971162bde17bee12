/*
 * Provides the sections from which the pages of courses are put together, from the cover to the
 * footer. Each one is drawn from the `course` it is given and keeps no state, and presses go back
 * to the page through callbacks. Texts pass through `asString` and files through `asArray` before
 * they are drawn.
 */
import { ContentBlock } from "@/cards/ContentBlock/ContentBlock";
import { educationCover } from "@/cards/educationPictures";
import { image, asArray, asString } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Footer, Image, RoundPicture } from "@/uiKit";
import { educationTexts } from "./educationTexts";
import styles from "./educationSections.module.css";

interface Props {
  course: EducationCourse;
}

/**
 * While `isLoading` is true, a known `verticalPicUrl` is shown at once, but the default picture
 * waits, so that it doesn't appear briefly before the real one.
 */
interface AudioCoverViewProps extends Props {
  /** True while it isn't known whether the course has a picture. */
  isLoading?: boolean;
}

/** The title and picture of an audio. */
export const AudioCoverView = ({ course, isLoading = false }: AudioCoverViewProps) => (
  <section className={styles.cover}>
    <h2>{asString(course.title)}</h2>
    <div className={styles.picture}>{(course.verticalPicUrl || !isLoading) && <Image source={educationCover(course)} />}</div>
  </section>
);

/** The speaker and the summary of a course. */
export function SpeakerView({ course: { speakerName, speakerAvatar, summary } }: Props) {
  // Trimmed before the check, so a summary of " \n " becomes empty and counts as missing. Without
  // a speaker's name the whole section then disappears.
  const about = asString(summary)?.trim();
  if (!speakerName && !about) return null;
  return (
    <section className={styles.speaker}>
      <p>
        <RoundPicture uri={speakerAvatar} size={22} pixels={44} />
        <strong>{asString(speakerName)}</strong>
      </p>
      {about && <p>{about}</p>}
    </section>
  );
}

export const SummaryView = ({ course: { content } }: Props) => <ContentBlock title="介绍" html={asString(content)} />;

interface PDFViewProps extends Props {
  onPress: (file: CourseFile) => void;
}

/**
 * `files` is optional, so `NonNullable` has to remove undefined before `[number]` can take the
 * type of an entry.
 */
export type CourseFile = NonNullable<EducationCourse["files"]>[number];

/**
 * The block gets only a name for each file, and the closure hands the whole entry, with its
 * address, to `onPress`.
 */
export const PDFView = ({ course: { files }, onPress }: PDFViewProps) => (
  <ContentBlock title="附件" files={asArray(files).map((file) => ({ name: asString(file.filename), onPress: () => onPress(file) }))} />
);

interface FooterViewProps extends Props {
  /** Missing for topics, which have no list of visits. */
  onPressRecord?: () => void;
  onPressFavour: () => void;
  onPressShare: () => void;
}

const { record, favourSelected, favourUnselected } = image.education;

export function FooterView({ course: { favored = false, favorCounts }, onPressRecord, onPressFavour, onPressShare }: FooterViewProps) {
  const count = educationTexts.favours(favorCounts);
  // The icon alone shows whether the favour is given, so `aria-pressed` tells screen readers the
  // same.
  const favour = {
    title: count,
    icon: favored ? favourSelected : favourUnselected,
    "aria-label": `点赞，${count}`,
    "aria-pressed": favored,
    onPress: onPressFavour,
  };
  // Spreading an empty array leaves out the record button for topics without a gap in the list.
  return (
    <Footer
      leftItemInfo={[...(onPressRecord ? [{ title: "访问记录", icon: record, onPress: onPressRecord }] : []), favour]}
      rightItemInfo={{ title: "分享获客", onPress: onPressShare }}
      isMainLast
    />
  );
}
