/*
 * Combines a filter from the left drawer with a nickname search into one paged list of clues. Both
 * inputs go through `#show`, which stores the choice and refreshes the list; each finished load
 * then passes through `#updateHeading`, which takes the total from the reply. Rows lead to the
 * detail screen or, through an action sheet, to the two ways of converting a clue. The number of
 * converted clues has its own query and doesn't depend on the filter.
 */
import { createRef } from "react";
import { MarketingClue } from "@/cards/cardLibrary";
import { api, image, screenName, asNumber } from "@/common";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { LeadsReply } from "@/net/call";
import type { Clue } from "@/net/records/Clue";
import type { Page } from "@/net/records/Page";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { DrawerMenu } from "@/screen/services/DrawerMenu";
import { FlatList, RoundPicture, Screen, SearchStrip, Setting } from "@/uiKit";
import { totalIn } from "../parts/totalIn";
import { type ClueFilter, clueFilters } from "./clueFilters";
import styles from "./MarketingClues.module.css";

interface MarketingCluesState {
  /**
   * Must be an element of `clueFilters` itself, not a copy: the drawer's current index and the
   * mark in the header are found by identity.
   */
  filter: ClueFilter;
  /**
   * The text in the search field. `onChangeText` merely stores it, while `onSubmit` also refreshes
   * the list.
   */
  keyWord: string;
  /** The heading of the rows that are shown. It stays until other rows have loaded. */
  heading?: string;
}

/** Lists the clues: people who have opened the adviser's shares, and may become customers. */
export class MarketingClues extends Screen<{}, MarketingCluesState> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, drawerLeft: true };

  readonly #list = createRef<FlatListHandle>();
  /**
   * Requested without a filter or nickname. Only `totalCount` is used, and a missing one is shown
   * as 0.
   */
  readonly #converted = this.silentQuery(() => api.searchMarketClue({}));
  /**
   * Fields are initialized before the constructor body sets `filter`, so the drawer gets a
   * function that reads the state when called, not the options themselves. An index outside the
   * list selects the first filter.
   */
  readonly #drawer = new DrawerMenu(
    this,
    () => ({ title: "营销线索分类", options: [...clueFilters], current: { index: clueFilters.indexOf(this.state.filter) } }),
    ({ index }) => this.#show({ filter: clueFilters[index] ?? clueFilters[0] }),
  );

  constructor(props: MarketingClues["props"]) {
    super(props);
    // Spreads the existing state first, so anything the base class has put there is kept.
    this.state = { ...this.state, filter: clueFilters[0], keyWord: "" };
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    // The drawer needs these events to know whether the screen is visible. Without them, it
    // couldn't tell when to ignore choices.
    this.#drawer.onNavigatorEvent(event);
  }

  /**
   * Changes just the given criterion and keeps the other. Choosing 未转化线索 and then searching for 海
   * therefore sends both.
   */
  #show(choice: Partial<Pick<MarketingCluesState, "filter" | "keyWord">>): void {
    this.setState((state) => ({ ...state, ...choice }));
    this.#list.current?.refresh();
  }

  readonly #updateHeading = (reply: LeadsReply<Page<Clue>>): void => {
    const total = totalIn(reply);
    // A reply without a total leaves the old heading. The comparison with undefined lets a total
    // of 0 through, as in "失效线索 (0)".
    if (total !== undefined) this.setState(({ filter }) => ({ heading: `${filter.title} (${total})` }));
  };

  /**
   * Both choices pass on the same clue, but under different parameter names: `clueInfo` for a new
   * customer, `data` for merging.
   */
  readonly #offerConversion = (clue: Clue): void => {
    this.showActionSheet({
      title: clue.nickName || "-",
      picture: <RoundPicture uri={clue.avatar} size={24} />,
      choices: [
        { name: "转化为新客户", onPress: () => this.pushModal(screenName.INVESTOR_ADD, { clueInfo: clue }) },
        { name: "合并至已有客户", onPress: () => this.pushModal(screenName.LEADS_MARKETING_CLUE_MERGE, { data: clue }) },
      ],
      closeText: "关闭",
    });
  };

  readonly #open = (data: Clue): void => this.pushModal(screenName.LEADS_MARKETING_CLUE_DETAIL, { data });

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.investor.switchingClient,
      rightLabel: "营销线索分类",
      rightMark: this.state.filter !== clueFilters[0],
      onPressRight: () => this.#drawer.open(),
    });
  }

  override renderBody() {
    // `heading` is undefined until the first total arrives, so the heading is empty until then.
    const { filter, keyWord, heading } = this.state;
    return (
      <>
        <SearchStrip
          value={keyWord}
          placeholder="输入微信昵称"
          searchesWhileTyping
          onChangeText={(text) => this.setState({ keyWord: text })}
          onSubmit={(text) => this.#show({ keyWord: text })}
        />
        <Setting
          type="selector"
          item={{ name: "已转化客户", value: asNumber(this.#converted.data?.totalCount) ?? 0 }}
          onPress={() => this.pushModal(screenName.LEADS_MARKETING_CLUE_INVESTOR)}
        />
        <FlatList
          ref={this.#list}
          leads
          isSearch
          api={api.getRelatedMarketClueList}
          param={{ ...filter.query, wechatName: keyWord }}
          scrollToTop
          endLoading={this.#updateHeading}
          renderHeader={() => <h2 className={styles.heading}>{heading}</h2>}
          renderItem={({ item }) => <MarketingClue data={item} onPressItem={this.#open} onPressTransform={this.#offerConversion} />}
          renderEmpty={
            <EmptyView
              source={image.blank.course}
              title="暂无营销线索"
              action="查看获客教程"
              onPress={() => this.pushModal(screenName.LEADS_MARKETING_CLUE_GUIDE)}
            />
          }
        />
      </>
    );
  }
}
