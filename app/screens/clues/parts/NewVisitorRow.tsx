import { autoYMDhm, image } from "@/common";
import { enumType } from "@/common/enumType";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import type { Visitor } from "@/net/records/Visitor";
import { userStorage } from "@/storage/userStorage";
import { RoundPicture } from "@/uiKit";
import styles from "./NewVisitorRow.module.css";

interface Source {
  /** The person who sent the content to the visitor. */
  name?: string;
  channel: string;
  title?: string;
}

interface Props {
  visitor: Visitor;
  /** Some texts differ in search results. */
  isSearchResult?: boolean;
  onOpenVisitor: (visitor: Visitor) => void;
  onOpenPath: (visitor: Visitor) => void;
}

/** One of today's new visitors, and what they have opened. The picture opens the visitor, the text opens their path. */
export function NewVisitorRow({ visitor, isSearchResult = false, onOpenVisitor, onOpenPath }: Props) {
  useToday();
  const { avatar, nickName, timeLastInteracted } = visitor;
  const source = sourceOf(visitor, isSearchResult);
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
        最近访问{isSearchResult ? ":" : "："}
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

/**
 * Returns who sent what to a new visitor, or undefined if the server doesn't know it. Search results use another text for the
 * adviser's page.
 */
function sourceOf(visitor: Visitor, isSearchResult: boolean): Source | undefined {
  const { sourceHeader } = visitor;
  if (!sourceHeader) return undefined;
  const name = senderOf(visitor);
  const realm = sourceHeader.respondent?.realm ?? "";
  if (realm === "MICROMARKETING" && !isSearchResult) return { name, channel: "转发营销主页" };
  return { name, channel: `转发${enumType.TrackType[realm] ?? ""}`, title: sourceHeader.title };
}

function senderOf({ sourceNickname, sourceRealm }: Visitor): string | undefined {
  if (sourceRealm === "USER") return sourceNickname || userStorage.context?.name;
  return sourceRealm === "WECHAT_INFO" ? sourceNickname || "微信好友" : undefined;
}
