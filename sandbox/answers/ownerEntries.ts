import type { ownerEntries as calls } from "@/net/calls/ownerEntries";
import type { EntityRef } from "@/net/records/EntityRef";
import type { NewOwnerContent } from "@/net/records/OwnerContent";
import { marketingTimeText } from "../dates";
import { isTrue } from "../platform/isTrue";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { State } from "../seed";
import { nextId } from "../seed/nextId";
import type { OwnerEntry } from "../seed/ownerEntries";
import { pictureOf } from "../seed/pictureOf";
import { articleBy, isForCustomers } from "../selectors/articles";
import { forwardedBy } from "../selectors/forwardings";
import { answersFor, type Sent } from "./answersFor";
import { forwardedRecord } from "./moments/forwardings";

type SentEntry = Sent<{ position: string; entity: EntityRef; positionEntity: EntityRef; realmVersion: string }>;
type SentBatch = { entry?: SentEntry[] };

export const ownerEntries = answersFor<typeof calls>({
  getOwnerConfig: ({ realm, entityId }, { state, adviser }) => ({
    CARD: state.hiddenCards.some((one) => one.adviserId === adviser.id && one.realm === realm && one.entityId === String(entityId)),
  }),

  postOwnerConfig({ hide, "respondent.realm": realm = "", "respondent.entityId": id }, { state, adviser }) {
    const card = { adviserId: adviser.id, realm, entityId: String(id) };
    const others = state.hiddenCards.filter((one) => JSON.stringify(one) !== JSON.stringify(card));
    state.hiddenCards = isTrue(hide) ? [...others, card] : others;
  },

  /** Returns the adviser's recommendations, newest first. */
  getMarketingList({ position, realm, ...query }, request) {
    const realms = realm === undefined ? undefined : [realm].flat();
    const place = { realm: query["positionEntity.realm"], entityId: query["positionEntity.entityId"] };
    const isWanted = (entry: OwnerEntry) =>
      (position === undefined || entry.position === position) &&
      (!realms || realms.includes(entry.entity.realm)) &&
      (place.entityId === undefined || isSame(entry.positionEntity, place as EntityRef, request));
    const found = entriesOf(request).filter(isWanted).toReversed();
    const { content, ...page } = request.contentPage(found);
    const entries = content.map(({ adviserId: _adviser, time, ...entry }) => ({
      ...entry,
      entry: { entity: knownContent(entry.entity, request) },
      timeCreated: marketingTimeText(time),
    }));
    return { ...page, content: entries };
  },

  getOwnerEntryStatus(sent, request) {
    const states = entriesInPlace(sent, request).map(({ status }) => status);
    return states.includes("PUBLISHED") ? "PUBLISHED" : states[0];
  },

  publishOwnerEntry({ publish, ...sent }, request) {
    const slots = entriesInPlace(sent, request);
    if (slots.length === 0) refuse("该内容尚未推荐");
    for (const slot of slots) slot.status = isTrue(publish) ? "PUBLISHED" : "ARCHIVED";
  },

  archiveMarketingProduct({ ownerEntryId }, request) {
    const entry = entriesOf(request).find(({ id }) => id === Number(ownerEntryId)) ?? refuse("该推荐已删除");
    entry.status = "ARCHIVED";
  },

  saveOwnerEntry: (sent, request) => add([sent as SentEntry], request),
  saveOwnerEntryBatch: ({ entry = [] }, request) => add(entry, request),

  marketingPageAddService: ({ entry = [], realm }, request) =>
    replace(({ position, entity }) => position === "LEADS" && entity.realm === realm, { entry }, request),
  saveOwnerEntryBatchINS: (sent, request) => replace(({ position }) => position === "ARTICLE_INS", sent, request),
  saveOwnerEntryBatchContent: (sent, request) => replace(({ position }) => position === "OWNER_CONTENT", sent, request),
  setOwnerEntryBatchArticle: ({ positionEntity, ...sent }, request) =>
    replace((one) => one.position === "ARTICLE" && isSame(one.positionEntity, positionEntity, request), sent, request),
});

/** Returns the details of a recommended paper or forwarded article. The marketing service has no details of anything else. */
function knownContent({ realm, entityId }: EntityRef, request: RequestContext): Partial<NewOwnerContent> | undefined {
  const { state, adviser } = request;
  const isNamed = ({ id }: { id: number }) => String(id) === String(entityId);
  if (realm === "HEADLINE") {
    const paper = state.headlines.find(isNamed);
    return paper && { title: paper.title, avatar: request.picture(pictureOf("cover", paper.title)) };
  }
  const page = realm === "OWNER_CONTENT" ? forwardedBy(state, adviser.id).find(isNamed) : undefined;
  return page && forwardedRecord(page, request);
}

const entriesOf = ({ state, adviser }: RequestContext): OwnerEntry[] =>
  state.ownerEntries.filter(({ adviserId, status }) => adviserId === adviser.id && status === "PUBLISHED");

/**
 * Returns the adviser's recommendations of a record at a position, including archived ones. Without `entityId`, returns
 * those of all records in the realm.
 */
const entriesInPlace = ({ position, realm, entityId }: Sent<{ position: string } & EntityRef>, request: RequestContext): OwnerEntry[] =>
  request.state.ownerEntries.filter(
    (one) =>
      one.adviserId === request.adviser.id &&
      one.position === position &&
      (entityId ? isSame(one.entity, { realm, entityId }, request) : one.entity.realm === realm),
  );

const isSame = (one: Sent<EntityRef> | undefined, other: Sent<EntityRef> | undefined, { state }: RequestContext): boolean =>
  one?.realm === other?.realm && keyOf(one, state) === keyOf(other, state);

/** Returns the id by which records are compared. Both ids of an article give the same result. */
const keyOf = ({ realm, entityId }: Sent<EntityRef> = {}, state: State): string =>
  String((realm === "ARTICLE" && articleBy(state, entityId)?.id) || entityId);

/** Replaces the adviser's recommendations that match `isReplaced`. */
function replace(isReplaced: (entry: OwnerEntry) => boolean, { entry = [] }: SentBatch, request: RequestContext): void {
  const { state, adviser } = request;
  const added = entry.map((one) => newEntry(one, request));
  state.ownerEntries = [...state.ownerEntries.filter((one) => one.adviserId !== adviser.id || !isReplaced(one)), ...added];
}

function add(entries: readonly SentEntry[], request: RequestContext): void {
  request.state.ownerEntries.push(...entries.map((entry) => newEntry(entry, request)));
}

function newEntry({ position = "", entity, positionEntity, realmVersion }: SentEntry, { state, adviser }: RequestContext): OwnerEntry {
  const article = entity?.realm === "ARTICLE" ? articleBy(state, entity.entityId) : undefined;
  if (article && !isForCustomers(state, article)) refuse("该资讯仅供内部参考，不能推荐给客户");
  return {
    id: nextId(state, "ownerEntries"),
    adviserId: adviser.id,
    position,
    entity: refOf(entity),
    positionEntity: positionEntity && refOf(positionEntity),
    realmVersion,
    status: "PUBLISHED",
    time: Date.now(),
  };
}

const refOf = ({ realm = "", entityId }: Sent<EntityRef> = {}): EntityRef => ({ realm, entityId });
