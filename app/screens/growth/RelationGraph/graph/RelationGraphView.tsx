import { type ComponentType, useEffect } from "react";
import type { User } from "@/common/User";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ApiResult } from "@/net/call";
import { useQuery } from "@/screen/useQuery";
import { LoadingView } from "@/uiKit";
import type { AtlasInvestor, AtlasRoot } from "./AtlasNode";
import type { GraphMapProps } from "./GraphMap";
import { getGroup } from "./loadNodes";
import { NoClues } from "./NoClues";

interface Props {
  user: User;
  /** Hears of the adviser with the groups of visitors, or of nothing when these couldn't be had. */
  onDataLoadEnd?: (root: AtlasRoot | undefined) => void;
  /** A visitor was held. */
  onUserPress?: (investor: AtlasInvestor) => void;
  /** Leads to the morning paper, where there are no visitors yet. */
  toHeadline: () => void;
}

interface Graph {
  root: AtlasRoot;
  GraphMap: ComponentType<GraphMapProps>;
}

/** The adviser's visitors and whom they know. Fills its place, and says there what couldn't be loaded. */
export function RelationGraphView({ user, onDataLoadEnd, onUserPress, toHeadline }: Props) {
  const { isPending, data, error, retry } = useQuery(() => loadGraph(user));
  const root = data?.root;
  useEffect(() => {
    if (!isPending) onDataLoadEnd?.(root);
  }, [isPending, root, onDataLoadEnd]);

  if (isPending) return <LoadingView isVisible />;
  if (!data) return <FailureView msg={error?.msg} onRetry={retry} />;
  if (data.root.children.length === 0) return <NoClues onPress={toHeadline} />;
  return <data.GraphMap root={data.root} user={user} onUserPress={onUserPress} />;
}

/** Loads the data together with the large script that draws them, which no other screen needs. */
async function loadGraph(user: User): Promise<ApiResult<Graph>> {
  try {
    const [{ data: root, ...reply }, { GraphMap }] = await Promise.all([getGroup(user), import("./GraphMap")]);
    return { ...reply, data: root && { root, GraphMap } };
  } catch (error) {
    return { success: false, msg: error instanceof Error ? error.message : undefined };
  }
}
