/*
 * Draws the day's date and motto in two forms, both laid out by `DayMotto`. On the page, the texts
 * lie on a card with a share button, next to the small picture, in a frame that can be hidden.
 * With `isShare`, only the texts remain, with the white variants of the two images.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import { HideableModule } from "../HideableModule/HideableModule";
import type { CalendarBlock } from "../PageBlock";
import { DayMotto } from "./DayMotto";
import styles from "./Calendar.module.css";

interface Props {
  data: CalendarBlock;
  /** Draws only the texts, for the shared picture of the calendar. */
  isShare?: boolean;
  /**
   * The share button is drawn even without this handler, and then does nothing.
   */
  onShare?: () => void;
  onHideAction?: () => void;
}

const { share, calendarBg, circle, circleWhite, quotationMark, quotationMarkWhite } = image.leads.headline;

/** The page's date, and a thought for the day. */
export function Calendar({ data, isShare = false, onShare, onHideAction }: Props) {
  // Returns before the frame is drawn, so `hide` and both handlers have no effect on the shared
  // form.
  if (isShare)
    return (
      <div className={styles.onPicture}>
        <DayMotto data={data} circle={circleWhite} quotationMark={quotationMarkWhite} />
      </div>
    );
  return (
    <HideableModule hide={data.hide} onHideAction={onHideAction} isWide>
      <div className={styles.calendar}>
        <Image source={{ uri: data.calendarSmall }} className={styles.picture} />
        <div className={styles.card} style={{ backgroundImage: `url("${calendarBg}")` }}>
          <DayMotto data={data} circle={circle} quotationMark={quotationMark} />
          <BaseTouchable className={styles.share} aria-label="分享日历" onPress={() => onShare?.()}>
            <img src={share} alt="" />
          </BaseTouchable>
        </div>
      </div>
    </HideableModule>
  );
}
