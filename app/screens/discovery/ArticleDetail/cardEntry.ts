import { api } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { inOwnWords } from "@/net/inOwnWords";
import type { Id } from "@/net/records/Id";

/** How an article stands to the adviser's smart card: "PUBLISHED" on it, "ARCHIVED" once it has been taken off, null when it never was there. */
export type CardEntry = string | null;

export const PUBLISHED = "PUBLISHED";

const place = (entityId: Id) => ({ position: "LEADS", realm: "ARTICLE", entityId });

/** Nothing when it can't be read. */
export async function readCardEntry(article: Id): Promise<CardEntry | undefined> {
  const { success, param } = await api.getOwnerEntryStatus(place(article));
  return success ? param || null : undefined;
}

interface Change {
  article: Id;
  /** As far as it is known. */
  entry: CardEntry | undefined;
  isWanted: boolean;
  user: User;
  /** An entry that was there before has been changed, or may have been. */
  onChange?: () => void;
}

/** Puts the article on the card or takes it off. Who doesn't know how it stands asks first: a second entry would stay there for good. */
export async function changeCardEntry(change: Change): Promise<ApiResult<CardEntry>> {
  const { article, entry, isWanted, user, onChange } = change;
  const refusal = isWanted ? "推荐到微营销失败" : "取消推荐失败";
  if (entry === undefined) {
    const { data: known, ...reply } = inOwnWords(await api.getOwnerEntryStatus(place(article)), refusal);
    return reply.success ? changeCardEntry({ ...change, entry: known || null }) : reply;
  }
  if ((entry === PUBLISHED) === isWanted) return { success: true, data: entry };
  const reply = entry
    ? await api.publishOwnerEntry({ ...place(article), token: user.token, publish: isWanted, userId: user.id })
    : await api.saveOwnerEntry(newEntry(article), user.id);
  if (entry) onChange?.();
  const { data: _saved, ...answer } = inOwnWords(reply, refusal);
  return answer.success ? { ...answer, data: isWanted ? PUBLISHED : "ARCHIVED" } : answer;
}

const newEntry = (entityId: Id) => ({ position: "LEADS", entity: { realm: "ARTICLE", entityId }, entry: { entity: null } });
