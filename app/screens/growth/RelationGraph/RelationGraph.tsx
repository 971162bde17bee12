/*
 * Connects the graph, the score bar and two dialogs through the screen's state. The graph reports
 * when it has loaded, which reveals the bar, and which visitor was held, which loads the details
 * in two requests and opens the dialog. One `dialog` field names the open dialog, so both can't be
 * open at once. From the visitor's dialog the user can go on to the visitor's own page.
 */
import { api, asString } from "@/common";
import type { User } from "@/common/User";
import { visitorTarget } from "@/links/visitorTarget";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { GraphInvestor, GraphInvestorDetail } from "@/net/records/GraphInvestor";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Explanation, Screen } from "@/uiKit";
import { openLatestHeadline } from "../parts/openLatestHeadline";
import type { AtlasRoot } from "./graph/AtlasNode";
import { RelationGraphView } from "./graph/RelationGraphView";
import { ScoreBar } from "./ScoreBar";
import { VisitorDialog } from "./VisitorDialog";

interface GraphVisitor extends GraphInvestorDetail {
  /** The id that the visitor's own page needs. The graph's records don't contain it. */
  wechatId: string;
}

interface State {
  /**
   * Undefined until the graph has loaded, which counts as having no visitors.
   */
  hasVisitors?: boolean;
  isLeaving?: boolean;
  dialog?: "influence" | "visitor";
  /** The visitor in the dialog. Stays set while the dialog closes. */
  visitor?: GraphVisitor;
}

const explanation = [
  "人脉影响力分值的大小取决于您获得的人脉线索数量，通过大数据算法结合您与客户的互动频次综合计算得出。更多的分享可以提升人脉影响力分值。",
];

/** A graph of the adviser's visitors and the people they know, with the adviser's influence score. */
export class RelationGraph extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * A missing root and a root without groups both give false.
   */
  readonly #onGraphLoaded = (root: AtlasRoot | undefined) => this.setState({ hasVisitors: Boolean(root?.children.length) });

  readonly #showVisitor = async ({ nodeId }: GraphInvestor) => {
    const { data: visitor } = await this.callServer(loadGraphVisitor, this.signedIn.user, nodeId);
    // Doesn't replace a dialog that has been opened meanwhile.
    if (visitor) this.setState(({ dialog }) => (dialog ? null : { dialog: "visitor", visitor }));
  };

  readonly #closeDialog = () => this.setState({ dialog: undefined });

  /**
   * Closes the dialog before leaving, so that it isn't still open when the user returns. The
   * nickname and the avatar are unchecked server data, hence the conversion to text.
   */
  #openVisitor({ wechatId, unionId: unionid, nickname: nickName, avatar }: GraphVisitor): void {
    this.#closeDialog();
    this.openTarget(visitorTarget({ wechatId, unionid, nickName: asString(nickName), avatar: asString(avatar) }));
  }

  readonly #openHeadline = async () => openLatestHeadline(this, await this.callServer(api.getLatestHeadline));

  /** Removes the graph first, because a large one would slow down the closing animation. */
  override back(): void {
    // The callback runs after React has applied the state, so the graph is already gone when the
    // screen starts to close. Calling `super.back()` directly after `setState` wouldn't guarantee
    // that.
    if (this.isInFront) this.setState({ isLeaving: true }, () => super.back());
  }

  /**
   * The score bar is rendered even without visitors and hides itself, so its request doesn't wait
   * for the graph.
   */
  override renderBody() {
    const { hasVisitors = false, isLeaving } = this.state;
    return (
      <>
        {!isLeaving && (
          <RelationGraphView
            user={this.signedIn.user}
            onDataLoadEnd={this.#onGraphLoaded}
            onUserPress={this.#showVisitor}
            toHeadline={this.#openHeadline}
          />
        )}
        <ScoreBar isVisible={hasVisitors} onExplain={() => this.setState({ dialog: "influence" })} />
      </>
    );
  }

  /**
   * The visitor's dialog is first mounted when a visitor has loaded. From then on it stays
   * mounted, and only `isOpen` changes.
   */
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

/**
 * Needs two requests in this order, because the second one takes the `unionId` that the first one
 * returns.
 */
async function loadGraphVisitor({ outId, entId }: User, investorId: string): Promise<ApiResult<GraphVisitor>> {
  const { success: isKnown, msg, ...detail } = await api.getMarketingDetail({ advisorId: outId, groupId: entId, investorId });
  const unionId = asString(detail.unionId);
  // The `unionId` decides, not `success`, because a good reply can come without that flag. The
  // server's message is used only if `success` is explicitly false.
  if (!unionId) return { success: false, msg: (isKnown === false && msg) || "未查到用户信息" };

  const { success, data: wechatId, msg: refusal } = normalizeReply(await api.getWechatInfoIdByUnionId(unionId));
  // A success without an id is a failure here as well, but gets the fixed text, as does a refusal
  // without a message.
  if (!success || !wechatId) return { success: false, msg: (!success && refusal) || "该微信用户不存在" };
  return { success: true, data: { ...detail, unionId, wechatId: String(wechatId) } };
}
