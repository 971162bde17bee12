import { autoYMDhm, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import type { Visitor } from "@/net/records/Visitor";
import { RoundPicture } from "@/uiKit";
import { sourceOf } from "./sourceOf";
import styles from "./NewVisitorRow.module.css";

interface Props {
  visitor: Visitor;
  /** In the result of a search, which words some things differently. */
  isFound?: boolean;
  onOpenVisitor: (visitor: Visitor) => void;
  onOpenPath: (visitor: Visitor) => void;
}

/** Somebody who came today, and by what. The picture leads to the visitor, the rest to the path by which they came. */
export function NewVisitorRow({ visitor, isFound = false, onOpenVisitor, onOpenPath }: Props) {
  useToday();
  const { avatar, nickName, timeLastInteracted } = visitor;
  const source = sourceOf(visitor, isFound);
  const texts = (
    <>
      <span className={styles.who}>
        <strong data-lines={1}>{nickName || "-"}</strong>
        <span className={source ? styles.path : styles.noPath}>
          人脉路径
          <img src={image.studio.appoint.uploadClose} alt="" />
        </span>
      </span>
      {source && (
        <span data-lines={2}>
          来源: <b>{source.name}</b> {source.channel}
          {source.title && <span className={styles.title}> {source.title}</span>}
        </span>
      )}
      <time>
        最近访问{isFound ? ":" : "："}
        {autoYMDhm(timeLastInteracted).trim()}
      </time>
    </>
  );
  return (
    <div className={styles.row}>
      <BaseTouchable className={styles.picture} onPress={() => onOpenVisitor(visitor)}>
        <RoundPicture uri={avatar} alt={nickName || "访客"} size={42} />
      </BaseTouchable>
      {source ? (
        <BaseTouchable className={styles.texts} onPress={() => onOpenPath(visitor)}>
          {texts}
        </BaseTouchable>
      ) : (
        <div className={styles.texts}>{texts}</div>
      )}
    </div>
  );
}
