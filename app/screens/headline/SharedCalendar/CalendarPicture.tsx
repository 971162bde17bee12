import type { CSSProperties } from "react";
import type { CalendarBlock } from "@/cards/SharePageModules/PageBlock";
import { Calendar } from "@/cards/SharePageModules/SharePageModules";
import { oss, screenUtil } from "@/common";
import { display } from "@/native/display";
import styles from "./CalendarPicture.module.css";

interface Props {
  calendar: CalendarBlock;
  /** As a data address. Missing until it has come. */
  code?: string;
}

const { uiWidth, uiHeight } = screenUtil;

/** How wide the design draws it. */
const WIDTH = 255;

/** Today's date and thought on a picture of the day, with the code of the adviser's page. */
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
