import { convertDate, asString } from "@/common";
import { toHttps } from "@/common/toHttps";
import { BaseTouchable } from "@/components/baseControls";
import type { OwnerContent } from "@/net/records/OwnerContent";
import { Image, SwipeRow } from "@/uiKit";
import styles from "./TransmitHistory.module.css";

interface Props {
  data: OwnerContent;
  onPressItem: (content: OwnerContent) => void;
  onDeleteItem: (content: OwnerContent) => void;
}

/** An article that the adviser has forwarded, with the number of its readers. The row can be swiped to delete the article. */
export function TransmitHistory({ data, onPressItem, onDeleteItem }: Props) {
  const { title, authorName, viewNumber = 0 } = data;
  const avatar = asString(data.avatar);
  return (
    <SwipeRow onDelete={() => onDeleteItem(data)}>
      <BaseTouchable isRow className={styles.row} onPress={() => onPressItem(data)}>
        <span className={styles.face}>
          <span className={styles.texts}>
            <strong data-lines={2}>{title || "-"}</strong>
            <small data-lines={1}>来源：{authorName || "-"}</small>
          </span>
          {avatar && <Image className={styles.cover} source={{ uri: toHttps(avatar) }} />}
        </span>
        <span className={styles.status}>
          {lastStep(data)}
          {viewNumber > 0 && <b> | {viewNumber}位用户已读</b>}
        </span>
      </BaseTouchable>
    </SwipeRow>
  );
}

const lastStep = ({ timeShared, timeCreated }: OwnerContent): string =>
  timeShared ? `${convertDate(timeShared, "cnmmddhh") ?? ""}分享至微信群` : `${convertDate(timeCreated, "cnmmddhh") ?? ""}保存了文章`;
