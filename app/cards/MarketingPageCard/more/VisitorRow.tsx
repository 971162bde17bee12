import { image } from "@/common";
import { RoundPicture } from "@/uiKit";
import styles from "./CardVisitors.module.css";

interface Props {
  /** The number of visitors. Missing until it has loaded. */
  total?: number;
  /** The pictures of the latest visitors. Some have none. */
  pictures: readonly (string | undefined)[];
  /** Missing until it has loaded. */
  likeCount?: number;
}

/** The visitors of a card, and how many people like its adviser. */
export const VisitorRow = ({ total, pictures, likeCount }: Props) => (
  <div className={styles.row}>
    <div className={styles.visitors}>
      <div className={styles.pictures}>
        {pictures.map((uri, index) => (
          <span key={index}>
            <RoundPicture uri={uri} size={24} blank={image.leads.defaultHeadImg} />
          </span>
        ))}
      </div>
      {total !== undefined && `${total}人浏览过TA的名片`}
    </div>
    <div className={styles.likes}>
      <img src={image.leads.like} alt="" />
      靠谱<b>{likeCount}</b>
    </div>
  </div>
);
