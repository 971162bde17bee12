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
  /** By which the visitor's own page opens. The graph doesn't know it. */
  wechatId: string;
}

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
  static override readonly frame: ScreenOptions = { scrollEnabled: false };

  readonly #takeRoot = (root: AtlasRoot | undefined) => this.setState({ hasVisitors: Boolean(root?.children.length) });

  readonly #showVisitor = async ({ nodeId }: GraphInvestor) => {
    const { data: visitor } = await this.callServer(loadGraphVisitor, this.signedIn.user, nodeId);
    // Whatever the adviser reads by now stays.
    if (visitor) this.setState(({ dialog }) => (dialog ? null : { dialog: "visitor", visitor }));
  };

  readonly #closeDialog = () => this.setState({ dialog: undefined });

  #openVisitor({ wechatId, unionId: unionid, nickname: nickName, avatar }: GraphVisitor): void {
    this.#closeDialog();
    this.openTarget(visitorTarget({ wechatId, unionid, nickName: asString(nickName), avatar: asString(avatar) }));
  }

  readonly #openPaper = async () => openLatestHeadline(this, await this.callServer(api.getLatestHeadline));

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

async function loadGraphVisitor({ outId, entId }: User, investorId: string): Promise<ApiResult<GraphVisitor>> {
  const { success: isKnown, msg, ...detail } = await api.getMarketingDetail({ advisorId: outId, groupId: entId, investorId });
  const unionId = asString(detail.unionId);
  if (!unionId) return { success: false, msg: (isKnown === false && msg) || "未查到用户信息" };

  const { success, data: wechatId, msg: refusal } = normalizeReply(await api.getWechatInfoIdByUnionId(unionId));
  if (!success || !wechatId) return { success: false, msg: (!success && refusal) || "该微信用户不存在" };
  return { success: true, data: { ...detail, unionId, wechatId: String(wechatId) } };
}
