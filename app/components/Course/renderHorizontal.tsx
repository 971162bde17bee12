import type { CSSProperties } from "react";
import { autoConvertTime, formatTime } from "@/common/displayText";
import { image } from "@/common/image";
import { oss } from "@/common/oss";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { CoursePicture } from "./CoursePicture";
import { renderLine } from "./renderLine";
import styles from "./renderHorizontal.module.css";

const VIDEO = 2;
const pictureSize = { width: 1120 / 9, height: 70 };

/** A row of the play history. */
interface PlayedCourse {
  title?: string;
  pictureUrl?: string;
  type?: number | string;
  /** Where the adviser stopped, in milliseconds in spite of its name. */
  playSeconds?: number | string | null;
  /** The number of the lesson. */
  classSeq?: number | string;
  /** In seconds. */
  duration?: number | string;
  /** 2 is a video, anything else sound. */
  media?: number;
}

export interface HorizontalProps {
  data: PlayedCourse;
  onPress?: () => void;
  style?: CSSProperties;
  /** A press marks the row and doesn't open it. */
  edit?: boolean;
  /** Room for the mark. */
  enableCheckBox?: boolean;
  checked?: boolean;
  onCheck?: () => void;
}

export function renderHorizontal({ data, onPress, style, edit, enableCheckBox, checked = false, onCheck }: HorizontalProps) {
  const press = edit ? onCheck : onPress;
  return (
    <>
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
        <CoursePicture
          uri={data.pictureUrl && oss.asking(data.pictureUrl, "resize,m_fill,h_140,w_250,/format,png")}
          type={data.type}
          style={pictureSize}
        >
          {data.duration ? <Duration {...data} /> : null}
        </CoursePicture>
        <span className={styles.texts}>
          <span className={styles.title} data-lines={2}>
            {data.title}
          </span>
          <span className={styles.position}>
            已看至<em>{positionIn(data)}</em>
          </span>
        </span>
      </BaseTouchable>
      {renderLine(true, false)}
    </>
  );
}

function Duration({ duration = 0, media }: PlayedCourse) {
  return (
    <span className={styles.duration}>
      <img src={media === VIDEO ? image.college.tagVideo : image.college.tagAudio} alt="" />
      {autoConvertTime(duration)}
    </span>
  );
}

function positionIn({ classSeq, playSeconds }: PlayedCourse): string {
  const lesson = classSeq ? ` 课时${classSeq} ` : "";
  return `${lesson} ${formatTime(Number(playSeconds) / 1000)} `;
}
