import { get, saves, v3, type Paging, type WithToken } from "../call";
import type { EntityRef } from "../records/EntityRef";
import type { Id } from "../records/Id";
import type { OwnerConfig } from "../records/OwnerConfig";
import type { NewOwnerEntry, OwnerEntry } from "../records/OwnerEntry";
import type { Page } from "../records/Page";

interface OwnerEntryQuery extends Paging {
  position?: string;
  realm?: string | string[];
  status?: "PUBLISHED";
  /** The paper or article under which the entries hang, in the "ARTICLE" and "HEADLINE" lists. */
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
  /** False withdraws it. */
  publish: boolean;
  realm: string;
  /** Everything of the realm when absent. */
  entityId?: Id;
  userId: Id;
}

const entryPath = "/api/v1/owner/entry";
const entityPath = "/api/v1/owner/entry/publish/entity";
const realmPath = "/api/v1/owner/entry/publish/realm";

const recommended = ["getMarketingList", "getOwnerEntryStatus"] as const;

/** What the adviser recommends where, and what a shared page shows of the adviser. */
export const ownerEntries = {
  /** True for what is hidden; `CARD` is the business card. */
  getOwnerConfig: get<{ action: "SHARED"; entityId: Id; realm: string }, Record<string, boolean>>("/api/v1/owner/config/query"),
  postOwnerConfig: saves(v3<OwnerConfig>("/api/v1/owner/config"), "getOwnerConfig"),
  getMarketingList: get<[query: OwnerEntryQuery, kind?: ListKind], Page<OwnerEntry>>("/api/v1/owner/entry/list", {
    record: (query, kind = "MARKETING") => (kind === "MARKETING" ? query : underPosition(query)),
  }),
  /** "PUBLISHED", "ARCHIVED", or nothing when there is no such entry. */
  getOwnerEntryStatus: get<{ position: string; realm: string; entityId?: Id }, string>("/api/v1/owner/entry/status"),
  /** Adds one; the next adds several. */
  saveOwnerEntry: saves(
    v3<[entry: NewOwnerEntry, userId: Id]>(
      { routes: [entryPath], pick: (_entry, userId) => `${entryPath}?userId=${encodeURIComponent(userId)}` },
      { dataType: "json" },
    ),
    ...recommended,
  ),
  saveOwnerEntryBatch: saves(v3<OwnerEntryBatch>("/api/v1/owner/entry/batch", { dataType: "json" }), ...recommended),
  /** Replaces the entries of one place, as the three below. */
  saveOwnerEntryBatchINS: saves(v3<OwnerEntryBatch>("/api/v1/owner/entry/batchINS", { dataType: "json" }), ...recommended),
  saveOwnerEntryBatchContent: saves(v3<OwnerEntryBatch>("api/v1/owner/entry/batchOwnerContent", { dataType: "json" }), ...recommended),
  setOwnerEntryBatchArticle: saves(v3<OwnerEntryBatch>("/api/v1/owner/entry/batchArticle", { dataType: "json" }), ...recommended),
  marketingPageAddService: saves(
    v3<{ entry: NewOwnerEntry[]; realm: string }>("api/v1/owner/entry/batchSave", { dataType: "json" }),
    ...recommended,
  ),
  publishOwnerEntry: saves(
    v3<PublishedEntry>({ routes: [entityPath, realmPath], pick: ({ entityId }) => (entityId ? entityPath : realmPath) }),
    ...recommended,
  ),
  archiveMarketingProduct: saves(v3<{ ownerEntryId: Id }>("/api/v1/owner/entry/archive"), ...recommended),
};

function underPosition({ positionEntity, ...query }: OwnerEntryQuery) {
  return { "positionEntity.entityId": positionEntity?.entityId, "positionEntity.realm": positionEntity?.realm, ...query };
}
