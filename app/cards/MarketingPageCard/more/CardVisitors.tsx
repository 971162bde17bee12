import { useEffect, useState } from "react";
import { api, image } from "@/common";
import { listOf } from "@/common/listOf";
import type { Page } from "@/net/records/Page";
import { RoundPicture } from "@/uiKit";
import styles from "./CardVisitors.module.css";

interface Props {
  /** Whose visitors. */
  outId?: string;
  likeCount?: number;
}

/** The latest who have looked at the card, how many there were, and how many like the adviser. */
export function CardVisitors({ outId, likeCount = 0 }: Props) {
  const [visitors, setVisitors] = useState<Page<{ avatar?: string }>>();

  useEffect(() => {
    if (!outId) return undefined;
    let isThere = true;
    void api.getActivityWechatList(outId).then(({ param }) => isThere && setVisitors(param ?? {}));
    return () => void (isThere = false);
  }, [outId]);

  return (
    <div className={styles.row}>
      <div className={styles.visitors}>
        <div className={styles.pictures}>
          {listOf(visitors?.content).map(({ avatar }, index) => (
            <RoundPicture key={index} uri={avatar} size={24} />
          ))}
        </div>
        {visitors && `${visitors.totalElements ?? 0}人浏览过TA的名片`}
      </div>
      <div className={styles.likes}>
        <img src={image.leads.like} alt="" />
        靠谱<b>{likeCount}</b>
      </div>
    </div>
  );
}
