/*
 * Supplies the text block of a share poster, in one form for activities and another for courses.
 * Parts without data are mostly left out instead of showing a placeholder, and `data-lines` marks
 * texts with their number of lines, since the poster's space is limited.
 */
import { activityTime } from "@/cards/ActivityCard/activityTime";
import { image, asArray } from "@/common";
import type { Activity } from "@/net/records/Activity";
import type { EducationCourse } from "@/net/records/EducationCourse";
import styles from "./PosterLines.module.css";

const MAX_LABELS = 3;

/** The labels, time, place and maximum number of participants of an activity. */
export function ActivityLines({ activity }: { activity: Activity }) {
  const { activityLabelStr, addressStr, invitePeopleNum } = activity;
  // Labels beyond the third are dropped: of 甲, 乙, 丙 and 丁, the last isn't shown. `asArray` comes
  // first, so that the result can be sliced and counted.
  const labels = asArray(activityLabelStr).slice(0, MAX_LABELS);
  return (
    <>
      {labels.length > 0 && (
        <div className={styles.labels}>
          {labels.map((label, index) => (
            <span key={index} className={styles.label} data-lines={1}>
              {label}
            </span>
          ))}
        </div>
      )}
      <Line icon={image.icon.time} text={activityTime(activity)} />
      {addressStr && <Line icon={image.icon.position} text={addressStr} />}
      <Line icon={image.icon.people} text={String(invitePeopleNum || "不限")} />
    </>
  );
}

/**
 * The icon has an empty `alt`, because it is decorative and the text beside it carries the
 * meaning.
 */
const Line = ({ icon, text }: { icon: string; text: string }) => (
  <div className={styles.line}>
    <img src={icon} alt="" />
    <span data-lines={2}>{text}</span>
  </div>
);

/** The speaker and the summary of a course. */
export function CourseLines({ course: { speakerName, summary } }: { course: EducationCourse }) {
  return (
    <>
      {speakerName && (
        <div className={styles.speaker}>
          <b data-lines={1}>{speakerName}</b>
          <span className={styles.label}>主讲人</span>
        </div>
      )}
      {summary && (
        <p className={styles.summary} data-lines={5}>
          {summary}
        </p>
      )}
    </>
  );
}
