/*
 * Draws a pressable tile with an activity's picture, its name and its start time. A start time
 * that `convertDate` can't turn into text appears as "-".
 */
import type { CSSProperties } from "react";
import { convertDate } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Activity as ActivityRecord } from "@/net/records/Activity";
import { Image } from "@/uiKit";
import styles from "./Activity.module.css";

interface ActivityProps {
  data: Pick<ActivityRecord, "name" | "pictureUrl" | "startTime" | "isHistory">;
  onPress?: () => void;
  style?: CSSProperties;
}

export function Activity({ data, onPress, style }: ActivityProps) {
  // `isHistory` is compared strictly with 0 below, so a record that lacks it gets the past style,
  // not the current one.
  const { name, pictureUrl, startTime, isHistory } = data;
  // The wrapper around `onPress` lets the tile be drawn without a handler; a press then does
  // nothing.
  return (
    <BaseTouchable className={styles.activity} style={style} activeOpacity={0.8} onPress={() => onPress?.()}>
      <Image className={styles.picture} source={{ uri: pictureUrl }} />
      <span className={styles.texts}>
        <span className={styles.name} data-lines={2}>
          {name}
        </span>
        <span className={isHistory === 0 ? styles.current : styles.past}>开始时间：{convertDate(startTime, "cnyyyymmddhhmm") ?? "-"}</span>
      </span>
    </BaseTouchable>
  );
}
