import type { CSSProperties } from "react";
import type { CalendarBlock } from "@/cards/SharePageModules/PageBlock";
import { Calendar } from "@/cards/SharePageModules/SharePageModules";
import { oss, screenUtil } from "@/common";
import { display } from "@/native/display";
import styles from "./CalendarPicture.module.css";

interface Props {
  calendar: CalendarBlock;
  /** A data URL. Missing until the code has loaded. */
  code?: string;
}

const { uiWidth, uiHeight } = screenUtil;

/** The picture's width, in pixels of the design. */
const WIDTH = 255;

/** The calendar's date and text on its background picture, with a scannable code that opens the adviser's page. */
export function CalendarPicture({ calendar, code }: Props) {
  const unit = display.width / uiWidth;
  const width = WIDTH * unit;
  const height = (width * uiHeight) / uiWidth;
  const size = `h_${Math.floor(2 * height)},w_${Math.floor(2 * width)}`;
  const { calendarBig } = calendar;
  return (
    <div className={styles.picture} style={{ width, height, "--unit": `${unit}px` } as CSSProperties}>
      {calendarBig && <img src={oss.processed(calendarBig, `resize,m_fill,${size},format,jpeg`)} alt="" className={styles.ground} />}
      <Calendar data={calendar} isShare />
      {code && (
        <div className={styles.code}>
          <img src={code} alt="名片码" />
        </div>
      )}
    </div>
  );
}
