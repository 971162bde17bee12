import { api } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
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
export async function changeCardEntry({ article, entry: known, isWanted, user, onChange }: Change): Promise<ApiResult<CardEntry>> {
  const entry = known === undefined ? await readCardEntry(article) : known;
  if (entry === undefined) return refusal;
  if ((entry === PUBLISHED) === isWanted) return { success: true, data: entry };
  if (!entry) return answer(await api.saveOwnerEntry(newEntry(article), user.id), isWanted);
  const reply = await api.publishOwnerEntry({ ...place(article), token: user.token, publish: isWanted, userId: user.id });
  onChange?.();
  return answer(reply, isWanted);
}

const newEntry = (entityId: Id) => ({ position: "LEADS", entity: { realm: "ARTICLE", entityId }, entry: { entity: null } });

const refusal = { success: false, msg: "推荐到微营销失败" };

const answer = ({ success }: { success?: boolean }, isWanted: boolean): ApiResult<CardEntry> =>
  success ? { success, data: isWanted ? PUBLISHED : "ARCHIVED" } : refusal;
