import { api, asArray } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { SignedIn } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { Id } from "@/net/records/Id";
import { dependsOn } from "@/net/sourceCalls";
import type { Section } from "./sections";

/** An item on the card. `id` is the item's id, `entryId` the id of the `OwnerEntry` that recommends it. */
export interface Recommended<Item> {
  item: Item;
  id: Id;
  entryId?: Id;
}

interface SectionReply<Item> extends ApiResult<Recommended<Item>[]> {
  /** The number of entries in the reply, including those of withdrawn items. */
  entryCount?: number;
}

/** Loads the recommended items of a section, in the server's order. Leaves out withdrawn items. */
export async function readSection<Item>(
  section: Section<Item>,
  context: SignedIn,
  paging: { page: number; pageSize: number },
): Promise<SectionReply<Item>> {
  dependsOn("getActivityList", "productDetailList");
  const { realm, failure, readItems, idOf } = section;
  const place = { position: "LEADS", realm, status: "PUBLISHED" } as const;
  const { data, ...found } = normalizeReply(await api.getMarketingList({ ...place, ...paging }));
  if (!found.success) return { ...found, msg: found.msg || "查询失败" };

  const entryCount = data?.content?.length ?? 0;
  const entries = asArray(data?.content).filter(({ entity }) => entity?.entityId);
  if (entries.length === 0) return { success: true, data: [], entryCount };
  const { data: listed, ...reply } = normalizeReply(
    await readItems(
      entries.map(({ entity }) => entity.entityId!),
      context,
    ),
  );
  if (!reply.success) return { ...reply, msg: reply.msg || failure };
  const items = asArray(listed).map((item) => {
    const id = idOf(item);
    return { item, id, entryId: entries.find(({ entity }) => isSameId(entity.entityId, id))?.id };
  });
  return { success: true, data: items, entryCount };
}
