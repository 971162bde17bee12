import { convertDate, oss } from "@/common";
import { display } from "@/native/display";
import type { Activity } from "@/net/records/Activity";
import { Carousels } from "@/uiKit";
import styles from "./ActivitySlides.module.css";

/** Longer summaries are cut off, and end with "...". */
const SUMMARY_LENGTH = 30;

const slideOf = (activity: Activity) => ({
  ...activity,
  uri: activity.pictureUrl && oss.processed(activity.pictureUrl, "resize,l_600"),
  title: activity.name,
});

export function ActivitySlides({ activities, onPress }: { activities: readonly Activity[]; onPress: (activity: Activity) => void }) {
  return (
    <Carousels
      data={activities.map(slideOf)}
      itemOnpress={onPress}
      autoplay
      hidePagination
      sliderWidth={display.width}
      itemWidth={209}
      entryContainerStyle={{ width: "100%", height: 132, paddingTop: 12 }}
      innerEntryContainerStyle={{ height: 118, borderRadius: 6 }}
      showRenderTitle
      renderTitle={(activity) => <Caption {...activity} />}
    />
  );
}

function Caption({ name, summary = "", startTime, isHistory }: Activity) {
  const isLong = summary.length > SUMMARY_LENGTH;
  return (
    <div className={styles.caption}>
      <h3 data-lines={1}>{name}</h3>
      <p>{isLong ? `${summary.slice(0, SUMMARY_LENGTH - 1)}...` : summary}</p>
      <span data-current={isHistory === 0}>开始时间: {convertDate(startTime, "cnyyyymmdd")}</span>
    </div>
  );
}
