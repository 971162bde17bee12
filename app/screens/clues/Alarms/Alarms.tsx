/*
 * Puts today's numbers above three tabs, each of which loads its own list with its own API call.
 * Pressing a share or a forward pushes its detail screen with the pressed row as `item`. A visit
 * takes another path: `#visitorOpener` turns the row into a target, which `openTarget` then opens.
 */
import { Record, Share, Transmit } from "@/cards/cardLibrary";
import { api, screenName } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import { visitorTarget } from "@/links/visitorTarget";
import type { VisitAlarm } from "@/net/records/Alarm";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { ParallaxList, ParallaxScrollTabView, Screen } from "@/uiKit";
import { BlockGap } from "../parts/BlockGap";
import { TodayNumbers } from "../parts/TodayNumbers";

const white = { background: "#fff" };

/** Lists the visits to the adviser's shares, the shares themselves, and forwards by friends. */
export class Alarms extends Screen<Partial<MaybeSignedIn>> {
  /**
   * The lists in the tabs do the scrolling, so the screen's own scrolling is off.
   */
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /** Returns a function that opens the visitor's page, or undefined if the `header` that identifies the visitor is missing. */
  #visitorOpener({ avatar, nickname, header }: VisitAlarm): (() => void) | undefined {
    // With undefined as its `onPress`, the row stays visible but pressing it opens nothing.
    if (!header) return undefined;
    const { unionId, wechatId, wechatInfoId } = header;
    // The target spells two fields differently from the alarm: `nickname` becomes `nickName`, and
    // `unionId` becomes `unionid`. A header with `unionId: "union7"` thus opens a customer with
    // `unionid: "union7"`.
    return () => this.openTarget(visitorTarget({ avatar, nickName: nickname, unionid: unionId, wechatId, wechatInfoId }));
  }

  override renderBody() {
    const { LEADS_MARKETING_CLUE_ALARM_SHARE, LEADS_MARKETING_CLUE_ALARM_TRANSMIT } = screenName;
    // The head belongs to the tab view and not to a single list, so the three tabs share one
    // `TodayNumbers`.
    const head = (
      <>
        <BlockGap />
        <TodayNumbers />
        <BlockGap />
      </>
    );
    return (
      <ParallaxScrollTabView renderHeaderItem={head} childContainerStyle={white}>
        <ParallaxList
          tabLabel="访客记录"
          api={api.getAlarmView}
          empty={{ title: "暂无访客记录" }}
          renderItem={(visit) => <Record data={visit} onPress={this.#visitorOpener(visit)} />}
        />
        <ParallaxList
          tabLabel="我的分享"
          api={api.getAlarmShareSelf}
          empty={{ title: "暂无分享记录" }}
          renderItem={(share) => <Share data={share} onPress={(item) => this.pushModal(LEADS_MARKETING_CLUE_ALARM_SHARE, { item })} />}
        />
        <ParallaxList
          tabLabel="帮我转发"
          api={api.getAlarmShareOther}
          empty={{ title: "暂无转发记录" }}
          renderItem={(forward) => (
            <Transmit data={forward} onPress={(item) => this.pushModal(LEADS_MARKETING_CLUE_ALARM_TRANSMIT, { item })} />
          )}
        />
      </ParallaxScrollTabView>
    );
  }
}
