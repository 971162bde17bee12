/*
 * Fills the board when nobody is ranked, and leaves the press on its button to the caller.
 */
import { image } from "@/common";
import { PaperButton } from "./PaperButton";
import styles from "./EmptyBoard.module.css";

export const EmptyBoard = ({ onForward }: { onForward: () => void }) => (
  <div className={styles.empty}>
    <img src={image.talent.emptyPic} alt="" />
    <strong>暂无排名信息</strong>
    <span>转发早报就能登榜哦</span>
    <PaperButton onPress={onForward} />
  </div>
);
