/*
 * Renders a course as a compact row with an icon for its type, the title and the number of
 * viewers. Missing values get a substitute instead of being hidden, so rows keep the same parts. A
 * press returns the whole record to the parent.
 */
import type { CSSProperties } from "react";
import { image } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { BaseTouchable } from "@/components/baseControls";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import styles from "./EducationHomeItem.module.css";

interface EducationHomeItemProps {
  data: EducationCourse;
  onPress: (course: EducationCourse) => void;
  style?: CSSProperties;
}

const { homeAudio, homeVideo, homeTopic } = image.education;
/**
 * Maps the type code of a course to its icon. A course without a type skips the lookup below, and
 * `Image` then gets no picture.
 */
const icons = byCode({ AUDIO: homeAudio, VIDEO: homeVideo, TOPIC: homeTopic });

/** A course for customers in a short list. */
export function EducationHomeItem({ data, onPress, style }: EducationHomeItemProps) {
  const { type, title, visitCounts } = data;
  return (
    <BaseTouchable className={styles.item} style={style} onPress={() => onPress(data)}>
      <Image className={styles.icon} source={type && icons[type]} />
      <span className={styles.texts}>
        <span>{title || "-"}</span>
        <small>{visitCounts || 0}人观看</small>
      </span>
    </BaseTouchable>
  );
}
