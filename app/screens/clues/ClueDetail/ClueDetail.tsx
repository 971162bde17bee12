/*
 * Combines a clue with data from three loads: its browsing history, its talks and, if it has been
 * converted, its customer. The two lists load themselves inside their tabs. The talk list also
 * reports its first row through `onLoad`, which passes through the state into the head. The
 * customer query feeds both the head, with the name, and the footer, with the phone number.
 */
import { BrowseHistory } from "@/cards/cardLibrary";
import { TalkCard } from "@/cards/TalkCard/TalkCard";
import { api, image, screenName } from "@/common";
import type { Clue, ClueTracking } from "@/net/records/Clue";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { ParallaxList, ParallaxScrollTabView, Screen } from "@/uiKit";
import { ClueActions } from "./ClueActions";
import { ClueHead } from "./ClueHead";

export interface ClueDetailParams {
  data: Clue;
}

/**
 * Empty until the talk list has loaded, and also if there are no talks.
 */
interface State {
  latestTalk?: ClueTracking;
}

/** Shows what a clue has viewed, the adviser's talks with them, and which customer they have become. */
export class ClueDetail extends Screen<ClueDetailParams, State> {
  /**
   * `showFooter` goes with `renderModal`, which draws the footer's buttons.
   */
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showFooter: true };

  /**
   * Created once with the screen, so every render reads the same query. A later change of the
   * props doesn't start another one.
   */
  readonly #customer = this.#customerQuery();

  /** Returns undefined if the clue hasn't become a customer. */
  #customerQuery() {
    const { register, registerId } = this.props.data;
    // Without a query, `#customer` is undefined. The head then shows no customer, and the footer
    // offers only to add a talk.
    return register && registerId ? this.silentQuery(() => api.getCustomerInfo({ value: registerId })) : undefined;
  }

  readonly #addTalk = () => {
    const { investorId } = this.props.data;
    // Sends the name that the head shows, including its fallback, so the talk form refers to the
    // clue in the same way.
    this.pushModal(screenName.LEADS_MARKETING_CLUE_ADD_TRACKING, { investorId, investorName: this.#name });
  };

  get #name(): string {
    const { nickName, wechat } = this.props.data;
    // `||` also skips an empty `nickName`, which `??` would keep. With `nickName: ""` and the
    // WeChat nickname 海阔天空, the result is 海阔天空.
    return nickName || wechat?.nickname || "";
  }

  /**
   * `onLoad` takes the first talk as the latest one, so the head relies on the service returning
   * the newest talk first. An empty list yields undefined, which clears the fact.
   */
  override renderBody() {
    const { data: clue } = this.props;
    const { latestTalk } = this.state;
    return (
      <ParallaxScrollTabView
        renderHeaderItem={<ClueHead clue={clue} name={this.#name} latestTalk={latestTalk} customerName={this.#customer?.data?.name} />}
      >
        <ParallaxList
          tabLabel="浏览记录"
          api={api.getMarketClueList}
          param={{ wechatInfoId: clue.wechatInfoId }}
          empty={{ source: image.blank.course, title: "暂无浏览记录" }}
          renderItem={(visit) => <BrowseHistory data={visit} />}
        />
        <ParallaxList
          tabLabel="沟通记录"
          api={api.getTrackingList}
          param={{ investorId: clue.investorId! }}
          empty={{ source: image.blank.course, title: "暂无沟通记录" }}
          footerContainerStyle={{ paddingBottom: 12 }}
          renderItem={({ timeNotified, description }) => <TalkCard remindTime={timeNotified} content={description} />}
          onLoad={([talk]) => this.setState({ latestTalk: talk })}
        />
      </ParallaxScrollTabView>
    );
  }

  /**
   * Comparing with `true` turns the undefined of a missing query into false. A clue that was never
   * converted therefore doesn't show a call button that waits for a customer.
   */
  override renderModal() {
    return (
      <ClueActions
        customer={this.#customer?.data}
        isCustomerAwaited={this.#customer?.getState().isPending === true}
        onAddTalk={this.#addTalk}
        onCall={(mobile) => this.call(mobile)}
      />
    );
  }
}
