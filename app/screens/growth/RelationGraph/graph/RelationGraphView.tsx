import { type ComponentType, useEffect } from "react";
import { dayText } from "@/common";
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
  /** Called with the adviser and the groups of visitors, or with undefined if they couldn't be loaded. */
  onDataLoadEnd?: (root: AtlasRoot | undefined) => void;
  /** Called after a long press on a visitor. */
  onUserPress?: (investor: AtlasInvestor) => void;
  /** Opens the morning paper. Offered if there are no visitors yet. */
  toHeadline: () => void;
}

interface Graph {
  root: AtlasRoot;
  GraphMap: ComponentType<GraphMapProps>;
  /** The day on which the graph was loaded. */
  day: string;
}

/** Loads the graph of the adviser's visitors and the people they know. Shows errors in its place. */
export function RelationGraphView({ user, onDataLoadEnd, onUserPress, toHeadline }: Props) {
  const { isPending, data, error, retry } = useQuery(() => loadGraph(user));
  const root = data?.root;
  useEffect(() => {
    if (!isPending) onDataLoadEnd?.(root);
  }, [isPending, root, onDataLoadEnd]);

  if (isPending) return <LoadingView isVisible />;
  if (!data) return <FailureView msg={error?.msg} onRetry={retry} />;
  if (data.root.children.length === 0) return <NoClues onPress={toHeadline} />;
  // Begins again on a new day, when the groups, such as 近1天, contain other visitors.
  return <data.GraphMap key={data.day} root={data.root} user={user} onUserPress={onUserPress} />;
}

/** Loads the data and the script that draws them. The script is large and needed only here, so it is loaded on demand. */
async function loadGraph(user: User): Promise<ApiResult<Graph>> {
  try {
    const [{ data: root, ...reply }, { GraphMap }] = await Promise.all([getGroup(user), import("./GraphMap")]);
    return { ...reply, data: root && { root, GraphMap, day: dayText() } };
  } catch (error) {
    return { success: false, msg: error instanceof Error ? error.message : undefined };
  }
}
