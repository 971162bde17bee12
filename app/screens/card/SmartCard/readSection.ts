import { api, listOf } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { SignedIn } from "@/common/User";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { Section } from "./sections";

/** Something on the card, with the owner entry that has put it there. */
export interface Recommended<Item> {
  item: Item;
  id: Id;
  entryId?: Id;
}

/** What the adviser recommends, in the server's order. Items that have been withdrawn are missing. */
export async function readSection<Item>(
  section: Section<Item>,
  context: SignedIn,
  paging: { page: number; pageSize: number },
): Promise<ApiResult<Recommended<Item>[]>> {
  const { realm, failure, readItems, idOf } = section;
  const place = { position: "LEADS", realm, status: "PUBLISHED" } as const;
  const { success, data, msg } = answerOf(await api.getMarketingList({ ...place, ...paging }));
  if (!success) return { success, msg: msg || "查询失败" };

  const entries = listOf(data?.content).filter(({ entity }) => entity?.entityId);
  if (entries.length === 0) return { success, data: [] };
  const reply = answerOf(
    await readItems(
      entries.map(({ entity }) => entity.entityId!),
      context,
    ),
  );
  if (!reply.success) return { success: false, msg: reply.msg || failure };
  const items = listOf(reply.data).map((item) => {
    const id = idOf(item);
    return { item, id, entryId: entries.find(({ entity }) => isSameId(entity.entityId, id))?.id };
  });
  return { success, data: items };
}
