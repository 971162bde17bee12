/*
 * Draws a row of the play history from a `PlayedCourse`: the picture with its length, the title,
 * and the position reached. The same row serves for opening and for selecting. `edit` decides
 * which handler a press calls and whether the row is announced as a checkbox, while the parent
 * keeps the mark in `checked`.
 */
import type { CSSProperties } from "react";
import { autoConvertTime, formatTime } from "@/common/displayText";
import { image } from "@/common/image";
import { oss } from "@/common/oss";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { CourseLine } from "./CourseLine";
import { LengthTag } from "./LengthTag";
import styles from "./renderHorizontal.module.css";

/**
 * Compared with `media`, not with `type`, which picks the icon of the cover.
 */
const VIDEO = 2;

/** A row of the play history. */
interface PlayedCourse {
  title?: string;
  pictureUrl?: string;
  type?: number | string;
  /** Position at which the adviser stopped, in milliseconds despite its name. */
  playSeconds?: number | string | null;
  /** The number of the lesson. */
  classSeq?: number | string;
  /** In seconds. */
  duration?: number | string;
  /** 2 is a video, anything else is audio. */
  media?: number;
}

export interface HorizontalProps {
  data: PlayedCourse;
  /**
   * If missing, the row is disabled outside edit mode.
   */
  onPress?: () => void;
  style?: CSSProperties;
  /** Presses select the row instead of opening it. */
  edit?: boolean;
  /** Reserves space for the checkbox. */
  enableCheckBox?: boolean;
  /**
   * Shown only in edit mode. A press doesn't change it, so the parent must do that in `onCheck`.
   */
  checked?: boolean;
  onCheck?: () => void;
}

export function renderHorizontal({ data, onPress, style, edit, enableCheckBox, checked = false, onCheck }: HorizontalProps) {
  // In edit mode without `onCheck` the row is disabled; it doesn't fall back to opening the
  // course.
  const press = edit ? onCheck : onPress;
  return (
    <BaseTouchable
      isRow
      className={styles.row}
      style={style}
      disabled={!press}
      debounceMillisecond={edit ? 0 : undefined}
      onPress={() => press?.()}
      {...(edit && { role: "checkbox", "aria-checked": checked })}
    >
      {enableCheckBox && (
        <span className={styles.check}>{edit && <img src={checked ? image.icon.check : image.icon.uncheck} alt="" />}</span>
      )}
      <CourseLine
        title={data.title}
        picture={data.pictureUrl && oss.processed(data.pictureUrl, "resize,m_fill,h_140,w_250,/format,png")}
        type={data.type}
        overlay={
          data.duration ? (
            <LengthTag className={styles.duration} isVideo={data.media === VIDEO} length={autoConvertTime(data.duration)} />
          ) : null
        }
      >
        <span className={styles.position}>
          已看至<em>{positionIn(data)}</em>
        </span>
      </CourseLine>
    </BaseTouchable>
  );
}

/**
 * Builds the text after 已看至. With `classSeq` 3 and `playSeconds` 3,723,000 it is " 课时3  62:03 ".
 * `Number` accepts strings and turns null into 0, which gives 00:00. The spaces at both ends set
 * the position apart from the label.
 */
function positionIn({ classSeq, playSeconds }: PlayedCourse): string {
  const lesson = classSeq ? ` 课时${classSeq} ` : "";
  return `${lesson} ${formatTime(Number(playSeconds) / 1000)} `;
}
