import { api, global, GlobalNotification, screenName, storage, track } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { TalentMessage } from "@/net/records/TalentRank";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { ownKey } from "@/storage/ownKey";
import { Divider, FlatList, Footer, Screen } from "@/uiKit";
import { MessageCard } from "./MessageCard";

export type TalentMessagesParams = Partial<MaybeSignedIn>;

/** The adviser's messages from the talent board: praises, and days on which the adviser won. */
export class TalentMessages extends Screen<TalentMessagesParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showFooter: true };

  override componentDidMount(): void {
    super.componentDidMount();
    void clearNewsBadge();
  }

  #openToday(): void {
    track.point({ config: { _name: "ranks" }, action: "action://market/talent/detail" }, "today");
    this.pushModal(screenName.TALENTDETAIL, {});
  }

  #openDay({ type, day }: TalentMessage): void {
    track.point({ config: { _name: "ranks" } }, type === 1 ? "card" : "praise");
    this.pushModal(screenName.TALENTDETAIL, { time: day });
  }

  override renderBody() {
    return (
      <FlatList
        leads
        api={api.getRankMessage}
        // Removes the badge again, because new messages may have arrived since the screen opened.
        endLoading={({ success }) => void (success && clearNewsBadge())}
        renderHeader={() => <Divider height={20} backgroundColor="transparent" />}
        renderItem={({ item }) => item && <MessageCard message={item} onPress={() => this.#openDay(item)} />}
        empty={{ title: "暂无数据" }}
      />
    );
  }

  override renderModal() {
    return <Footer rightItemInfo={{ title: "查看今日排行榜", onPress: () => this.#openToday() }} />;
  }
}

/** Removes the badge from the links to this screen. */
async function clearNewsBadge(): Promise<void> {
  await storage.trySave(ownKey(global.STORAGE_GLOBAL_RANK_NEWS), false);
  GlobalNotification.updateTalentRefreshListeners(0);
}
