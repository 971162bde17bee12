import { enumType } from "@/common/enumType";
import type { Visitor } from "@/net/records/Visitor";

interface Source {
  /** Whoever passed on what the visitor has opened. */
  name?: string;
  channel: string;
  title?: string;
}

interface Reader {
  adviserName?: string;
  /** In the result of a search the adviser's own page counts like any other share. */
  isFound?: boolean;
}

/** By whom and by what a new visitor came, if the server knows. */
export function sourceOf(visitor: Visitor, { adviserName, isFound = false }: Reader): Source | undefined {
  const { sourceHeader } = visitor;
  if (!sourceHeader) return undefined;
  const name = senderOf(visitor, adviserName);
  const realm = sourceHeader.respondent?.realm ?? "";
  if (realm === "MICROMARKETING" && !isFound) return { name, channel: "转发营销主页" };
  return { name, channel: `转发${enumType.TrackType[realm] ?? ""}`, title: sourceHeader.title };
}

function senderOf({ sourceNickname, sourceRealm }: Visitor, adviserName?: string): string | undefined {
  if (sourceRealm === "USER") return sourceNickname || adviserName;
  return sourceRealm === "WECHAT_INFO" ? sourceNickname || "微信好友" : undefined;
}
