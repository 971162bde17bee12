/*
 * Keeps the placed nodes and their areas as state, and renders one SVG path and one `GraphNode`
 * per node, so that an index means the same node in the state, among the paths and among the
 * elements. React decides what exists, while positions are written straight to the elements by
 * `#draw`, which `NodeAnimations` calls for each frame. A tap loads children, `placeArea` adds
 * them to the state, and the update after that starts the animation and then the camera. The
 * camera exists only while mounted.
 */
import { createRef, PureComponent } from "react";
import { track } from "@/common";
import type { User } from "@/common/User";
import { showToast } from "@/screen/services/showToast";
import type { AtlasInvestor, AtlasRoot } from "./AtlasNode";
import { Camera } from "./Camera";
import type { Point } from "./freePlace";
import { GraphNode } from "./GraphNode";
import { getChildren, getGroupChildren } from "./loadNodes";
import { NodeAnimations } from "./NodeAnimations";
import { atlasOf, placeArea, type Atlas, type PlacedNode } from "./placeArea";
import styles from "./GraphMap.module.css";

export interface GraphMapProps {
  root: AtlasRoot;
  user: User;
  onUserPress?: (investor: AtlasInvestor) => void;
}

/** The graph, which can be moved and zoomed. Tapping a node loads the people behind it. */
export class GraphMap extends PureComponent<GraphMapProps, Atlas> {
  /**
   * Read from `root` once, at construction. A later `root` has no effect unless the component is
   * mounted anew, as with another `key`.
   */
  override state = placeArea(atlasOf(this.props.root), 0, this.props.root.children);

  readonly #view = createRef<HTMLDivElement>();
  readonly #layer = createRef<HTMLDivElement>();
  readonly #links = createRef<SVGSVGElement>();
  readonly #nodes = createRef<HTMLDivElement>();
  readonly #nodeAnimations = new NodeAnimations((node, at, parentAt) => this.#draw(node, at, parentAt));
  #camera?: Camera;

  override componentDidMount(): void {
    this.#camera = new Camera(this.#view.current!, this.#layer.current!);
    // React doesn't call this after the first render, so without this call the first nodes would
    // get no positions.
    this.componentDidUpdate();
  }

  override componentDidUpdate(): void {
    // The last area is the one opened most recently. A mere change of `state` keeps each `place`
    // object, so `animateTo` finds nothing to move and the camera stays put.
    const { centre } = this.state.areas.at(-1)!;
    this.#nodeAnimations.animateTo(this.state.nodes, () => this.#camera?.glideTo(centre));
  }

  override componentWillUnmount(): void {
    this.#nodeAnimations.stop();
    this.#camera?.stop();
    this.#camera = undefined;
  }

  /** Changes the elements directly, because rendering hundreds of nodes for each frame would be too slow. */
  #draw(node: number, at: Point, parentAt: Point): void {
    const element = this.#nodes.current!.children[node] as HTMLElement;
    // With a transform for each node, moving the graph would be slow.
    element.style.left = `${at.x}px`;
    element.style.top = `${at.y}px`;
    this.#links.current!.children[node]!.setAttribute("d", `M${parentAt.x} ${parentAt.y}L${at.x} ${at.y}`);
  }

  #setNodeState(index: number, state: PlacedNode["state"]): void {
    this.setState(({ nodes }) => ({ nodes: nodes.with(index, { ...nodes[index]!, state }) }));
  }

  readonly #open = async (index: number): Promise<void> => {
    // A node without a state is closed. One that is loading or open ignores further taps, so it
    // isn't loaded twice.
    const { data, state, parent } = this.state.nodes[index]!;
    if (state || data.type === 0) return;
    this.#setNodeState(index, "loading");
    const { user } = this.props;
    const cameFrom = this.state.nodes[parent]!.data;
    // Only a visitor has a `nodeId` to leave out of the reply. For one opened from a group, this
    // stays undefined.
    const parentId = cameFrom.type === 2 ? cameFrom.nodeId : undefined;
    const reply = await (data.type === 1 ? getGroupChildren(data, user) : getChildren(data.nodeId, user, parentId));
    // The component may have been unmounted during the request, which clears `#camera`.
    if (!this.#camera) return;
    // An empty reply also counts as open, but adds no area. After a failure the node is closed
    // again and can be tapped once more.
    this.#setNodeState(index, reply.success ? "open" : undefined);
    if (!reply.success) showToast(reply.msg || "加载失败，请稍后再试");
    if (!reply.success || !reply.data?.length) return;
    track.point({ config: { _name: data.type === 1 ? "atlas_group" : "atlas_user" } }, "long_press");
    // Starts from the latest atlas, since other nodes may have been opened during the request.
    this.setState((atlas) => placeArea(atlas, index, reply.data!));
  };

  readonly #onLongPress = (investor: AtlasInvestor): void => {
    this.#camera?.ignoreGesture();
    track.point({ config: { _name: "atlas_user" } }, "press");
    this.props.onUserPress?.(investor);
  };

  override render() {
    const { nodes } = this.state;
    return (
      <div ref={this.#view} className={styles.view} data-scroll-x>
        <div ref={this.#layer} className={styles.layer}>
          <svg ref={this.#links} className={styles.links} aria-hidden>
            {nodes.map((_, index) => (
              <path key={index} />
            ))}
          </svg>
          <div ref={this.#nodes} className={styles.nodes}>
            {nodes.map((node, index) => (
              <GraphNode key={index} node={node} index={index} onOpen={this.#open} onLongPress={this.#onLongPress} />
            ))}
          </div>
        </div>
      </div>
    );
  }
}
