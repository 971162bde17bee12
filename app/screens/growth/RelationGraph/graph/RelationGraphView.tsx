import { PureComponent, type ComponentType } from "react";
import type { User } from "@/common/User";
import { FailureView } from "@/components/EmptyView/FailureView";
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
  root?: AtlasRoot;
  GraphMap?: ComponentType<GraphMapProps>;
  /** Why there is no graph. */
  msg?: string;
}

/** The adviser's visitors and whom they know. Fills its place, and says there what couldn't be loaded. */
export class RelationGraphView extends PureComponent<Props, { graph?: Graph }> {
  override state: { graph?: Graph } = {};
  #isOver = false;

  override componentDidMount(): void {
    this.#isOver = false;
    void this.#load();
  }

  override componentWillUnmount(): void {
    this.#isOver = true;
  }

  readonly #load = async (): Promise<void> => {
    this.setState({ graph: undefined });
    const graph = await loadGraph(this.props.user);
    if (this.#isOver) return;
    this.setState({ graph });
    this.props.onDataLoadEnd?.(graph.root);
  };

  override render() {
    if (!this.state.graph) return <LoadingView isVisible />;
    const { root, GraphMap, msg } = this.state.graph;
    if (!root || !GraphMap) return <FailureView msg={msg} onRetry={this.#load} />;
    if (root.children.length === 0) return <NoClues onPress={this.props.toHeadline} />;
    return <GraphMap root={root} user={this.props.user} onUserPress={this.props.onUserPress} />;
  }
}

/** What draws the graph is a lot of code, which no other screen needs. */
async function loadGraph(user: User): Promise<Graph> {
  try {
    const [{ success, data, msg }, { GraphMap }] = await Promise.all([getGroup(user), import("./GraphMap")]);
    return success ? { root: data, GraphMap } : { msg };
  } catch (error) {
    return { msg: error instanceof Error ? error.message : undefined };
  }
}
