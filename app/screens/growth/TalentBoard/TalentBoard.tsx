import { createRef } from "react";
import { api, global, image, asArray, screenName, storage, track, asNumber } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { BangContainerHandle } from "@/components/BangContainer/BangContainer";
import { normalizeReply } from "@/net/normalizeReply";
import type { Id } from "@/net/records/Id";
import type { RankedAdviser, TalentRank } from "@/net/records/TalentRank";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { ownKey } from "@/storage/ownKey";
import { BangContainer, Explanation, FlatList, Screen } from "@/uiKit";
import { openLatestHeadline } from "../parts/openLatestHeadline";
import { boardDay, type BoardDayParams } from "./boardDay";
import { Champion } from "./Champion";
import { EmptyBoard } from "./EmptyBoard";
import { MedalDialog } from "./medals/MedalDialog";
import { medalFor } from "./medals/medalFor";
import type { MedalTier } from "./medals/rankSort";
import { OwnRank } from "./OwnRank";
import { rankDesc } from "./rankDesc";
import { RankCaptions, RankRow } from "./RankRow";
import { TalentPraiseButton } from "./TalentPraiseButton";
import styles from "./TalentBoard.module.css";

export interface TalentBoardParams extends Partial<MaybeSignedIn>, BoardDayParams {
  /** The rank in the message that opened the board. Ignored. */
  scrollTo?: number;
}

interface State {
  /** The board of `day`. Missing until it has loaded. */
  board?: TalentRank;
  day?: string;
  /** The ids of the advisers who have been praised on this screen. */
  praised: readonly Id[];
  /** The medal to announce. */
  medal?: MedalTier;
  /** True while the rules are shown. */
  isExplained?: boolean;
}

/** The distance in px between the finger and the burst of icons above it. */
const BURST_OFFSET = 30;

const report = (what: "praise" | "headline" | "desc") => track.point({ config: { _name: "talent" } }, what);

/** Ranks the advisers by their visitors on a day. Holding a praise button shows a burst of icons, releasing it sends the praise. */
export class TalentBoard extends Screen<TalentBoardParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /** The element whose top left corner is the origin of the bursts' positions. */
  readonly #corner = createRef<HTMLDivElement>();
  readonly #bangs = createRef<BangContainerHandle>();
  /** Loaded in advance, so that the paper opens at once. */
  readonly #latestHeadline = this.silentQuery(() => api.getLatestHeadline());

  constructor(props: TalentBoard["props"]) {
    super(props);
    this.state = { ...this.state, praised: [] };
  }

  readonly #load = async () => {
    void this.#checkForMedal();
    const day = boardDay(this.props);
    return { ...(await api.getRankList({ day })), day };
  };

  #show(board: TalentRank | undefined, day: string): void {
    // Keeps `praised` for the same day, because the reply may not contain praises that were sent while it was loading.
    this.setState((shown) => ({ board: board ?? {}, day, praised: day === shown.day ? shown.praised : [] }));
  }

  async #checkForMedal(): Promise<void> {
    const visitors = asNumber(normalizeReply(await api.getRankTotal()).data);
    // Read after the request, because another reload may have announced the same medal meanwhile.
    const key = ownKey(global.STORAGE_GLOBAL_RANK_ACHIEVEMENT);
    const rewarded = await storage.get<number>(key);
    const medal = visitors === undefined ? undefined : medalFor(visitors, rewarded);
    if (!medal || this.lifetime.isOver) return;
    await storage.trySave(key, visitors);
    this.setState({ medal });
  }

  readonly #forwardHeadline = this.oneAtATime(async () => {
    report("headline");
    const { data } = this.#latestHeadline;
    openLatestHeadline(this, data?.headline ? { success: true, data } : await this.callServer(api.getLatestHeadline));
  });

  #cheer(ownerId: number, { clientX, clientY }: { clientX: number; clientY: number }): void {
    const { left, top } = this.#corner.current!.getBoundingClientRect();
    this.#bangs.current?.bangStart(ownerId, { x: clientX - left, y: clientY - top - BURST_OFFSET });
  }

  async #praise({ ownerId, myFavorite }: RankedAdviser): Promise<void> {
    report("praise");
    const { day, praised } = this.state;
    if (!day || myFavorite || praised.includes(ownerId)) return;
    this.setState({ praised: [...praised, ownerId] });
    const { success, msg } = normalizeReply(await api.setRankPraise({ day, receiverId: ownerId }));
    if (success) return;
    this.setState((now) => ({ praised: now.praised.filter((id) => id !== ownerId) }));
    this.toast.showOnAnyScreen(msg || global.NTB_SERVER_ERROR);
  }

  #renderRank(rank: RankedAdviser, index: number) {
    return (
      <RankRow rank={rank} place={index + 1}>
        <TalentPraiseButton
          rank={rank}
          isPraised={this.state.praised.includes(rank.ownerId)}
          onPressIn={(point) => this.#cheer(rank.ownerId, point)}
          onPressOut={() => this.#bangs.current?.bangEnd(rank.ownerId)}
          onPraise={() => void this.#praise(rank)}
        />
      </RankRow>
    );
  }

  override renderHeader() {
    const explain = () => {
      report("desc");
      this.setState({ isExplained: true });
    };
    const rules = { rightIcon: image.talent.cardExplain, rightLabel: rankDesc.title, onPressRight: explain };
    return this.headerWith(this.#champion && rules);
  }

  get #champion(): RankedAdviser | undefined {
    return asArray(this.state.board?.ranks)[0];
  }

  override renderModal() {
    const { medal, isExplained = false } = this.state;
    return (
      <>
        {/* Not in the body, because bursts near its top extend over the header. */}
        <div ref={this.#corner} className={styles.corner}>
          <BangContainer ref={this.#bangs} />
        </div>
        <Explanation {...rankDesc} isOpen={isExplained} onClose={() => this.setState({ isExplained: false })} />
        <MedalDialog
          tier={medal}
          onShare={(card) => this.showModal(screenName.TALENTSHARE, { card, user: this.signedIn.user })}
          onClose={() => this.setState({ medal: undefined })}
        />
      </>
    );
  }

  override renderBody() {
    const { board } = this.state;
    const champion = this.#champion;
    return (
      <>
        <FlatList
          leads
          api={this.#load}
          shouldLoadMore={false}
          formatData={(reply) => asArray(reply?.ranks)}
          endLoading={({ success, param, day }) => success && this.#show(param, day)}
          head={champion && <Champion champion={champion} />}
          renderPinnedHead={() => champion && <RankCaptions />}
          renderItem={({ item, index }) => this.#renderRank(item, index)}
          renderEmpty={<EmptyBoard onForward={this.#forwardHeadline} />}
        />
        {board && champion && <OwnRank board={board} onForward={this.#forwardHeadline} />}
      </>
    );
  }
}
