/*
 * Shows an activity either as a pressable list item or as the fixed head of its own page. Picture,
 * name, flag and labels are built once for both forms; below them a list item gets the short
 * `ActivityPlace`, the page the full `ActivityFacts`. `flagOf` derives the text and the colour of
 * the flag from two pairs of status fields.
 */
import type { CSSProperties } from "react";
import { asArray } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Activity } from "@/net/records/Activity";
import { Image, KeywordText } from "@/uiKit";
import { statusColor } from "../StatusFlag/statusColor";
import { StatusFlag } from "../StatusFlag/StatusFlag";
import { labelLooks } from "../TagLabel/labelLooks";
import { TagLabel } from "../TagLabel/TagLabel";
import { activityCover } from "./activityCover";
import { ActivityFacts } from "./ActivityFacts";
import { ActivityPlace } from "./ActivityPlace";
import styles from "./ActivityCard.module.css";

/** An activity in search results. */
export interface FoundActivity extends Activity {
  /** Highlighted in the name. */
  keyWord?: string;
}

interface ActivityCardProps {
  data: FoundActivity;
  /** False at the top of the activity's own page. The card then shows all details and can't be pressed. */
  isListItem?: boolean;
  style?: CSSProperties;
  onPress?: (activity: FoundActivity) => void;
  onCalendarPress?: () => void;
}

/**
 * Further labels are dropped without a hint that there are more.
 */
const LABELS_IN_A_LIST = 3;

export function ActivityCard({ data, isListItem = true, style, onPress, onCalendarPress }: ActivityCardProps) {
  const labels = asArray(data.activityLabelStr);
  const shownLabels = isListItem ? labels.slice(0, LABELS_IN_A_LIST) : labels;
  const content = (
    <>
      <Image className={styles.picture} source={activityCover(data)} />
      <span className={styles.body}>
        <span className={styles.heading}>
          <span className={styles.name} data-lines={2}>
            <KeywordText text={data.name ?? "-"} keyword={data.keyWord} />
          </span>
          <StatusFlag {...flagOf(data)} />
        </span>
        {shownLabels.length > 0 && (
          <span className={styles.labels}>
            {shownLabels.map((value, index) => (
              <TagLabel key={index} value={value} {...labelLooks.grey} />
            ))}
          </span>
        )}
        {isListItem ? <ActivityPlace activity={data} /> : <ActivityFacts activity={data} onCalendarPress={onCalendarPress} />}
      </span>
    </>
  );
  // The detail form contains the calendar button of `ActivityFacts`. Leaving out the outer
  // touchable there keeps one button from sitting inside another, and a press on the calendar from
  // also counting as a press on the card.
  return (
    <div className={`${styles.card} ${isListItem ? "" : styles.detail}`} style={style}>
      {isListItem ? (
        <BaseTouchable className={styles.button} activeOpacity={0.8} onPress={() => onPress?.(data)}>
          {content}
        </BaseTouchable>
      ) : (
        content
      )}
    </div>
  );
}

const UNDER_WAY = 1;

function flagOf({ activityProgressStatus, activityProgressStatusStr, activityStatus, activityStatusStr }: Activity) {
  // `||` rather than `??` matters: a progress status of 0 must fall through to `activityStatus`,
  // so 0 and 1 give red, while 2 and 1 give grey.
  const isUnderWay = (activityProgressStatus || activityStatus) === UNDER_WAY;
  // The text is picked separately from the colour. A record with progress status 1 but only an
  // `activityStatusStr` shows that text in red.
  return { text: activityProgressStatusStr || activityStatusStr || "-", color: isUnderWay ? statusColor.red : statusColor.grey };
}
