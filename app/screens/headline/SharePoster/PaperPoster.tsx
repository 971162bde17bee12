import { DateX, enumType, image } from "@/common";
import type { User } from "@/common/User";
import { shownDay } from "../MorningPaper/paperBlocks";
import type { BlockPoster } from "./HeadlinePosterData";
import { PosterBlock } from "./PosterBlock";
import styles from "./PaperPoster.module.css";

interface Props extends Pick<BlockPoster, "headlineOrigin" | "item" | "index"> {
  width: number;
  user: User;
  /** The picture of a QR code that opens the whole paper. Its place stays empty until `code` has loaded. */
  code?: string;
}

const { headlineShareBg, iconWordHeadline } = image.leads.headline;

/** Returns the day in the form "05月09日 星期四". */
function posterDay(headline: BlockPoster["headlineOrigin"]): string {
  const day = new DateX(shownDay(headline));
  return `${day.format("MM月DD日")} ${enumType.WEEK[day.$date.toDateString().slice(0, 3)]}`;
}

/** A block of the morning paper, with a QR code that opens the whole paper. */
export const PaperPoster = ({ headlineOrigin, item, index, width, user, code }: Props) => (
  <div className={styles.poster} style={{ width }}>
    <header className={styles.header}>
      <img src={headlineShareBg} alt="" className={styles.ground} />
      <img src={iconWordHeadline} alt="财经早报" />
      <span>{posterDay(headlineOrigin)}</span>
    </header>
    <PosterBlock item={item} index={index} width={width} user={user} />
    <footer className={styles.footer}>
      <span style={{ visibility: code ? undefined : "hidden" }}>长按二维码，查看更多财经资讯</span>
      {code ? <img src={code} alt="二维码" /> : <i />}
    </footer>
  </div>
);
