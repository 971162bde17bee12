import { api, asArray, asNumber } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { GraphInvestor } from "@/net/records/GraphInvestor";
import { GROUPS, type AtlasGroup, type AtlasInvestor, type AtlasRoot, type GroupDays } from "./AtlasNode";

/** The number of visitors on a page. Each page of a group is a node in the graph. */
const PAGE_SIZE = 20;

const adviserParams = ({ outId, entId }: User) => ({ advisorId: outId, groupId: entId });

/** Loads the adviser's node with the groups of visitors. */
export async function getGroup(user: User): Promise<ApiResult<AtlasRoot>> {
  const reply = normalizeReply(await api.getHighValueDayCount({ ...adviserParams(user), days: Object.values(GROUPS).join(",") }));
  const children = Object.values(GROUPS).flatMap((days) => pagesOf(days, asNumber(reply.data?.[days]) ?? 0));
  return { ...reply, data: { type: 0, id: user.outId, avatar: user.pictureUrl, children } };
}

function pagesOf(group: GroupDays, visitors: number): AtlasGroup[] {
  const length = Math.ceil(visitors / PAGE_SIZE);
  return Array.from({ length }, (_, index) => ({ type: 1, id: `group-${group}-${index}`, group, page: index + 1 }));
}

/** Loads the visitors behind one node of a group. */
export async function getGroupChildren({ group, page }: AtlasGroup, user: User): Promise<ApiResult<AtlasInvestor[]>> {
  const reply = normalizeReply(await api.getHighValueDay({ ...adviserParams(user), page: page - 1, pageSize: PAGE_SIZE, day: group }));
  return { ...reply, data: investorsIn(reply.data?.content, user.outId) };
}

/** Loads the people whom a visitor knows. Leaves out `parentNodeId`, the visitor's parent in the graph. */
export async function getChildren(nodeId: string, user: User, parentNodeId?: string): Promise<ApiResult<AtlasInvestor[]>> {
  const reply = normalizeReply(await api.getMarketingExpandSubGraphZvkg({ ...adviserParams(user), nodeId }));
  return { ...reply, data: investorsIn(reply.data, nodeId, parentNodeId) };
}

function investorsIn(records: GraphInvestor[] | undefined, ...without: (string | undefined)[]): AtlasInvestor[] {
  return asArray(records)
    .filter(({ nodeId }) => !without.includes(nodeId))
    .map((record) => ({ ...record, type: 2 }));
}
