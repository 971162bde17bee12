import { enumType } from "@/common/enumType";
import type { Visitor } from "@/net/records/Visitor";
import { userStorage } from "@/storage/userStorage";

interface Source {
  /** Whoever passed on what the visitor has opened. */
  name?: string;
  channel: string;
  title?: string;
}

/** By whom and by what a new visitor came, if the server knows. In the result of a search the adviser's own page counts like any other share. */
export function sourceOf(visitor: Visitor, isFound: boolean): Source | undefined {
  const { sourceHeader } = visitor;
  if (!sourceHeader) return undefined;
  const name = senderOf(visitor);
  const realm = sourceHeader.respondent?.realm ?? "";
  if (realm === "MICROMARKETING" && !isFound) return { name, channel: "转发营销主页" };
  return { name, channel: `转发${enumType.TrackType[realm] ?? ""}`, title: sourceHeader.title };
}

function senderOf({ sourceNickname, sourceRealm }: Visitor): string | undefined {
  if (sourceRealm === "USER") return sourceNickname || userStorage.context?.name;
  return sourceRealm === "WECHAT_INFO" ? sourceNickname || "微信好友" : undefined;
}
