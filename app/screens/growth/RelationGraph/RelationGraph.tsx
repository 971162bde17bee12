import { api, asString } from "@/common";
import { visitorTarget } from "@/links/visitorTarget";
import type { GraphInvestor } from "@/net/records/GraphInvestor";
import { Explanation, Screen } from "@/uiKit";
import { openLatestHeadline } from "../parts/openLatestHeadline";
import type { AtlasRoot } from "./graph/AtlasNode";
import { RelationGraphView } from "./graph/RelationGraphView";
import { loadGraphVisitor, type GraphVisitor } from "./loadGraphVisitor";
import { ScoreBar } from "./ScoreBar";
import { VisitorDialog } from "./VisitorDialog";

interface State {
  hasVisitors?: boolean;
  isLeaving?: boolean;
  dialog?: "influence" | "visitor";
  /** Whom the adviser has asked about last. */
  visitor?: GraphVisitor;
}

const explanation = [
  "人脉影响力分值的大小取决于您获得的人脉线索数量，通过大数据算法结合您与客户的互动频次综合计算得出。更多的分享可以提升人脉影响力分值。",
];

/** Which visitors know whom, and how far the adviser's influence reaches. */
export class RelationGraph extends Screen<{}, State> {
  static override readonly frame = { scrollEnabled: false };

  readonly #takeRoot = (root: AtlasRoot | undefined) => this.setState({ hasVisitors: Boolean(root?.children.length) });

  readonly #showVisitor = async ({ nodeId }: GraphInvestor) => {
    const { data: visitor } = await this.askServer(loadGraphVisitor, this.signedIn.user, nodeId);
    // Whatever the adviser reads by now stays.
    if (visitor) this.setState(({ dialog }) => (dialog ? null : { dialog: "visitor", visitor }));
  };

  readonly #closeDialog = () => this.setState({ dialog: undefined });

  #openVisitor({ wechatId, unionId: unionid, nickname: nickName, avatar }: GraphVisitor): void {
    this.#closeDialog();
    this.openTarget(visitorTarget({ wechatId, unionid, nickName: asString(nickName), avatar: asString(avatar) }));
  }

  readonly #openPaper = async () => openLatestHeadline(this, await this.askServer(api.getLatestHeadline));

  /** Without the graph the screen slides away lightly, however much has been opened in it. */
  override back(): void {
    if (this.isInFront) this.setState({ isLeaving: true }, () => super.back());
  }

  override renderBody() {
    const { hasVisitors = false, isLeaving } = this.state;
    return (
      <>
        {!isLeaving && (
          <RelationGraphView
            user={this.signedIn.user}
            onDataLoadEnd={this.#takeRoot}
            onUserPress={this.#showVisitor}
            toHeadline={this.#openPaper}
          />
        )}
        <ScoreBar isVisible={hasVisitors} onExplain={() => this.setState({ dialog: "influence" })} />
      </>
    );
  }

  override renderModal() {
    const { dialog, visitor } = this.state;
    return (
      <>
        <Explanation isOpen={dialog === "influence"} title="人脉影响力分值说明" paragraphs={explanation} onClose={this.#closeDialog} />
        {visitor && (
          <VisitorDialog
            isOpen={dialog === "visitor"}
            visitor={visitor}
            onClose={this.#closeDialog}
            onMore={() => this.#openVisitor(visitor)}
          />
        )}
      </>
    );
  }
}
