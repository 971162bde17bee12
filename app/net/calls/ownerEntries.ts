import { get, saves, v3, type Paging, type WithToken } from "../call";
import type { EntityRef } from "../records/EntityRef";
import type { Id } from "../records/Id";
import type { NewOwnerEntry, OwnerEntry } from "../records/OwnerEntry";
import type { Page } from "../records/Page";

/** Hides or shows the adviser's card on the page of one shared content. */
interface OwnerConfig {
  action: "SHARED";
  hide: boolean;
  "respondent.entityId": Id;
  /** "ARTICLE" or "OWNER_CONTENT". */
  "respondent.realm": string;
  "respondentDetail.entityId": Id;
  "respondentDetail.realm": "CARD";
}

interface OwnerEntryQuery extends Paging {
  position?: string;
  realm?: string | string[];
  status?: "PUBLISHED";
  /** The paper or article below which the entries show, for the "ARTICLE" and "HEADLINE" lists. */
  positionEntity?: EntityRef;
}

type ListKind = "MARKETING" | "ARTICLE" | "HEADLINE";

interface OwnerEntryBatch {
  entry: NewOwnerEntry[];
  position?: string;
  positionEntity?: EntityRef;
}

interface PublishedEntry extends WithToken {
  position: string;
  /** True publishes the entry, false withdraws it. */
  publish: boolean;
  realm: string;
  /** If missing, the whole realm is published or withdrawn. */
  entityId?: Id;
  userId: Id;
}

const entryPath = "/api/v1/owner/entry";
const entityPath = "/api/v1/owner/entry/publish/entity";
const realmPath = "/api/v1/owner/entry/publish/realm";

const recommendationCalls = ["getMarketingList", "getOwnerEntryStatus"] as const;

/** The adviser's recommendations on the business card and below articles, and the settings that hide the adviser's data on shared pages. */
export const ownerEntries = {
  /** Returns true for each part of the page that is hidden. `CARD` is the business card. */
  getOwnerConfig: get<{ action: "SHARED"; entityId: Id; realm: string }, Record<string, boolean>>("/api/v1/owner/config/query"),
  postOwnerConfig: saves(v3<OwnerConfig>("/api/v1/owner/config"), "getOwnerConfig"),
  getMarketingList: get<[query: OwnerEntryQuery, kind?: ListKind], Page<OwnerEntry>>("/api/v1/owner/entry/list", {
    record: (query, kind = "MARKETING") => (kind === "MARKETING" ? query : withPositionFields(query)),
  }),
  /** Returns "PUBLISHED" or "ARCHIVED". `param` is missing if there is no such entry. */
  getOwnerEntryStatus: get<{ position: string; realm: string; entityId?: Id }, string>("/api/v1/owner/entry/status"),
  /** Adds one entry. `saveOwnerEntryBatch` adds several. */
  saveOwnerEntry: saves(
    v3<[entry: NewOwnerEntry, userId: Id]>(
      { routes: [entryPath], pick: (_entry, userId) => `${entryPath}?userId=${encodeURIComponent(userId)}` },
      { dataType: "json" },
    ),
    ...recommendationCalls,
  ),
  saveOwnerEntryBatch: saves(v3<OwnerEntryBatch>("/api/v1/owner/entry/batch", { dataType: "json" }), ...recommendationCalls),
  /** Replaces all entries with the position "ARTICLE_INS". */
  saveOwnerEntryBatchINS: saves(v3<OwnerEntryBatch>("/api/v1/owner/entry/batchINS", { dataType: "json" }), ...recommendationCalls),
  /** Replaces the entries below forwarded articles. */
  saveOwnerEntryBatchContent: saves(
    v3<OwnerEntryBatch>("api/v1/owner/entry/batchOwnerContent", { dataType: "json" }),
    ...recommendationCalls,
  ),
  /** Replaces the entries below one paper or article. */
  setOwnerEntryBatchArticle: saves(v3<OwnerEntryBatch>("/api/v1/owner/entry/batchArticle", { dataType: "json" }), ...recommendationCalls),
  /** Replaces the entries of one realm on the business card. */
  marketingPageAddService: saves(
    v3<{ entry: NewOwnerEntry[]; realm: string }>("api/v1/owner/entry/batchSave", { dataType: "json" }),
    ...recommendationCalls,
  ),
  publishOwnerEntry: saves(
    v3<PublishedEntry>({ routes: [entityPath, realmPath], pick: ({ entityId }) => (entityId ? entityPath : realmPath) }),
    ...recommendationCalls,
  ),
  archiveMarketingProduct: saves(v3<{ ownerEntryId: Id }>("/api/v1/owner/entry/archive"), ...recommendationCalls),
};

function withPositionFields({ positionEntity, ...query }: OwnerEntryQuery) {
  return { "positionEntity.entityId": positionEntity?.entityId, "positionEntity.realm": positionEntity?.realm, ...query };
}
