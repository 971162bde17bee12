/*
 * Shows what the server knows about one visitor, and passes both buttons on to the caller. It has
 * no state of its own: the caller opens and closes it through `isOpen`.
 */
import type { ReactNode } from "react";
import { asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Overlay } from "@/components/Overlay/Overlay";
import type { GraphInvestorDetail } from "@/net/records/GraphInvestor";
import { RoundPicture } from "@/uiKit";
import styles from "./VisitorDialog.module.css";

interface Props {
  isOpen: boolean;
  visitor: GraphInvestorDetail;
  onClose: () => void;
  /**
   * Doesn't close the dialog by itself, so the caller has to do that as well.
   */
  onMore: () => void;
}

/** The details of a visitor in the graph. Only the buttons close the dialog. */
export function VisitorDialog({ isOpen, visitor, onClose, onMore }: Props) {
  // The number of people to introduce is converted before it is compared. A missing value becomes
  // NaN, which isn't greater than 0, so the line is left out just as for 0, while 3 gives "可引荐 3
  // 人".
  const { nickname, gender, address, avatar, recentVisitTime, recentVisitContent, touchNum } = visitor;
  return (
    <Overlay isOpen={isOpen} place="center" fades maskOpacity={0.76} label="客户简介">
      <div className={styles.card}>
        <h2>客户简介</h2>
        <div className={styles.person}>
          <div>
            <Fact name="昵称" value={nickname} />
            <Fact name="性别" value={gender} />
          </div>
          <RoundPicture uri={asString(avatar)} size={64} pixels={128} />
        </div>
        <Fact name="地区" value={address} />
        <Fact name="最近访问时间" value={recentVisitTime} />
        <Fact name="最近访问内容" value={recentVisitContent} wraps />
        {Number(touchNum) > 0 && (
          <p data-lines={1}>
            可引荐 <b>{Number(touchNum)}</b> 人，在图谱中点击头像查看
          </p>
        )}
        <footer>
          <BaseTouchable isRow onPress={onClose}>
            关闭
          </BaseTouchable>
          <BaseTouchable className={styles.more} onPress={onMore}>
            查看更多
          </BaseTouchable>
        </footer>
      </div>
    </Overlay>
  );
}

/**
 * One labelled line. A missing or empty value becomes "-", so the rows keep their places. Without
 * `wraps` the text is marked as a single line.
 */
const Fact = ({ name, value, wraps }: { name: string; value: unknown; wraps?: boolean }): ReactNode => (
  <p data-lines={wraps ? undefined : 1}>
    {name}：{asString(value) || "-"}
  </p>
);
