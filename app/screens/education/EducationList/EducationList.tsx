/*
 * Lists an enterprise's courses in a selectable order and lets the adviser share the list as a
 * whole. The share configuration loads beside the list and supplies the title, the card's picture
 * and the poster. Sharing with a friend sends a mini-program card if the enterprise has a
 * mini-program, and otherwise ends at the poster, just as the poster action does. The order and
 * the open menu live in the state, while reloads go through the list's handle.
 */
import { createRef } from "react";
import { Education } from "@/cards/cardLibrary";
import { educationPage } from "@/cards/sharing/educationPages";
import { api, enumType, image, screenName, asString } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { checkMiniProgram } from "@/components/Share/miniProgramPage";
import { inCardSize } from "@/components/Share/shareMiniProgram";
import { educationTarget } from "@/links/educationTarget";
import type { ApiResult } from "@/net/call";
import type { EducationCourse, EducationShareConfig } from "@/net/records/EducationCourse";
import { refusedReply } from "@/net/refusedReply";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HeaderTools, HSpaceing, MenuArea, OrderMenu, POSTER_ACTIONS, Screen } from "@/uiKit";

export interface EducationListParams {
  /** `center` and `fromMarketing` both mean that the items come from the marketing centre. */
  center?: boolean;
  fromMarketing?: boolean;
}

/**
 * The first entry is the order at the start. `field` is sent to the server, and the direction is
 * descending for both.
 */
const orders = [
  { name: "最新", field: "publishDate" },
  { name: "观看最多", field: "visitCounts" },
] as const;

interface State {
  order: (typeof orders)[number];
  isMenuOpen: boolean;
}

/** The list can't be shared on the moments, because it has no web page that a link could open. */
const shareActions = POSTER_ACTIONS.filter(({ name }) => name !== "朋友圈");

/** The courses that the enterprise offers to customers. */
export class EducationList extends Screen<EducationListParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();
  /**
   * The list doesn't wait for this. Without a configuration, the title falls back to a fixed text
   * and the poster action shows a message.
   */
  readonly #shareConfig = this.query(loadShareConfig);

  constructor(props: EducationList["props"]) {
    super(props);
    this.state = { ...this.state, order: orders[0], isMenuOpen: false };
  }

  readonly #toggleMenu = () => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));
  readonly #closeMenu = () => this.setState({ isMenuOpen: false });

  readonly #sort = (order: State["order"]) => {
    this.setState({ order, isMenuOpen: false });
    // Choosing the current order again leaves the query as it was, so the reload has to be
    // requested explicitly.
    this.#list.current?.refresh();
  };

  readonly #search = () => this.showModal(screenName.SEARCH, { type: enumType.globalSearchType.education, singleSearch: true });

  readonly #open = (course: EducationCourse) => this.openTarget(educationTarget(course));

  // Sharing the whole list.

  get #title(): string {
    // `||` rather than `??`, so that an empty description is replaced too.
    return asString(this.#shareConfig.data?.shareDescribe) || "让行业专家带您一起，用金融思维看懂这个世界";
  }

  override onShareWechat(): void {
    void this.#share();
  }

  readonly #share = this.oneAtATime(async () => {
    // Neither request needs the other's result, so they run at the same time.
    const [{ success, data: hasPages }, share] = await Promise.all([this.callServer(checkMiniProgram), this.startShare()]);
    // Stops if the check failed, if no share was created, or if the screen was closed in the
    // meantime.
    if (!success || !share.id || this.lifetime.isOver) return;
    // The share created above stays unused here, and nothing is recorded for it.
    if (!hasPages) return this.onSharePoster();
    const { center, fromMarketing } = this.props;
    const title = this.#title;
    // These fields go with the link to the mini-program. `fromMark` is true or undefined, never
    // false: undefined is dropped from the JSON, so a list from elsewhere has no such field.
    const fields = {
      faOutId: this.signedIn.user.outId,
      shareRegisterSource: enumType.shareRegisterSource.TEACHSERIES,
      shareRegisterSourceTitle: title,
      fromMark: center || fromMarketing || undefined,
    };
    // Without a page there is nothing the card could open, so a failure here ends the share.
    const { data: page } = await this.callServer(() => share.miniProgramPath(educationPage(), fields));
    const img = inCardSize(this.#shareConfig.data?.shareAppletUrl);
    if (page) this.shareCard({ share, title, img, page }, "微信好友", { "respondent.realm": "TEACHSERIES", title });
  });

  /**
   * Reached from the poster action and, without a mini-program, from sharing with a friend. The
   * address is checked here so that both show the same message.
   */
  override onSharePoster(): void {
    const poster = this.#shareConfig.data?.sharePosterUrl;
    if (!poster) return this.showToast("请配置分享海报");
    this.showModal(screenName.EDUCATION_LIST_SHARE_POSTER, { data: { poster, title: this.#title } });
  }

  override renderHeader() {
    const tools = [
      { name: "搜索", icon: image.icon.commonSearch, onPress: this.#search },
      { name: "排序", icon: image.education.filter, isOpen: this.state.isMenuOpen, onPress: this.#toggleMenu },
      { name: "分享", icon: image.education.share, onPress: () => this.showShareSheet({ shareActions }) },
    ];
    return this.headerWith({ rightItem: <HeaderTools tools={tools} />, customWidth: 136 });
  }

  override renderBody() {
    const { order, isMenuOpen } = this.state;
    const menu = <OrderMenu options={orders} current={order} onChoose={this.#sort} onDismiss={this.#closeMenu} />;
    return (
      <MenuArea menu={isMenuOpen && menu}>
        <FlatList
          ref={this.#list}
          api={api.investorEducationList}
          param={{ entId: this.signedIn.user.entId, field: order.field, direction: "desc" }}
          scrollToTop
          renderHeader={() => HSpaceing}
          renderItem={({ item }) => <Education data={item} onPress={this.#open} />}
          empty={{ title: "暂无投教" }}
        />
      </MenuArea>
    );
  }
}

/**
 * Replaces the server's message on a failure, since the user didn't ask for this request and needs
 * to know what it was for.
 */
async function loadShareConfig(): Promise<ApiResult<EducationShareConfig>> {
  const reply = await api.getEducationShareConfig({});
  if (!reply.success) return { ...reply, msg: "请求分享配置失败" };
  // A success without data would leave the later steps without a reason to report, so it becomes a
  // refused reply with its own message.
  return reply.data ? reply : refusedReply("未配置分享参数");
}
