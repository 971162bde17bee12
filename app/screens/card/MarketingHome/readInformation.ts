import { api, listOf } from "@/common";
import { isSameId } from "@/common/isSameId";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { ArticleRow } from "@/net/records/Article";
import type { OwnerEntry } from "@/net/records/OwnerEntry";

const realm = ["ARTICLE", "HEADLINE", "OWNER_CONTENT"];

/** What the adviser recommends to read, the newest first. Entries of which nobody knows what they recommend are left out. */
export async function readInformation(): Promise<ApiResult<OwnerEntry[]>> {
  const { data, ...reply } = answerOf(await api.getMarketingList({ position: "LEADS", realm, status: "PUBLISHED" }));
  const entries = listOf(data?.content).filter(({ entity }) => entity);
  const articles = await articlesBehind(entries);
  return { ...reply, data: entries.map((entry) => completed(entry, articles)).filter(({ entry }) => entry?.entity) };
}

/** Articles belong to another service, and their entries don't tell their titles. */
async function articlesBehind(entries: readonly OwnerEntry[]): Promise<ArticleRow[]> {
  const value = entries.flatMap(({ entity }) => (entity.realm === "ARTICLE" && entity.entityId ? [entity.entityId] : []));
  return value.length > 0 ? listOf((await api.informationDetailList({ value })).data) : [];
}

function completed(entry: OwnerEntry, articles: readonly ArticleRow[]): OwnerEntry {
  const { realm: source, entityId } = entry.entity;
  const article = source === "ARTICLE" ? articles.find(({ id }) => isSameId(id, entityId)) : undefined;
  return article ? { ...entry, entry: { entity: { title: article.title, avatar: article.pictureUrl } } } : entry;
}
