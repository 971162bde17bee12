/*
 * Builds the marketing screen: the business card and the number of clues on top, and below them
 * one tab for services and one for articles. The screen owns the card store and the query for the
 * count, and passes itself to `HotServices` as the host that opens other screens. The articles
 * come from `readInformation`, and `informationTarget` chooses the screen that a press on one of
 * them opens.
 */
import { useSyncExternalStore } from "react";
import { CardStore, Information } from "@/cards/cardLibrary";
import { api, image, screenName, userStorage } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { CardFace } from "@/components/BusinessCard/CardFace";
import { marketingHomeLink } from "@/net/links";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { HMiniSpaceing, ParallaxList, ParallaxScrollTabView, Screen, Setting, TabPage } from "@/uiKit";
import { HotServices } from "./HotServices";
import { informationTarget } from "./informationTarget";
import { readInformation } from "./readInformation";
import styles from "./MarketingHome.module.css";

/** An overview of the adviser's marketing: the business card, the number of clues, and what the card recommends. */
export class MarketingHome extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * Belongs to the screen rather than to a render, so `HolderCard` gets the same store each time
   * and needn't subscribe anew.
   */
  readonly #cardStore = new CardStore();
  /**
   * As long as there is no `data`, the row for the clues shows 0.
   */
  readonly #clueCount = this.silentQuery(() => api.getMarketingInvestorCount({}));

  /** Shares the adviser's page. Reads the stored adviser, because the portrait may have changed since this screen opened. */
  #share(): void {
    const user = userStorage.context;
    // Without a stored adviser there is nobody to share, so a press on the button does nothing.
    if (!user) return;
    void this.showShare({
      title: `理财师【${user.name}】为您服务`,
      text: `您的理财师【${user.name}】为您甄选了热门理财产品及精品财经资讯，快快点击查看吧！`,
      img: user.pictureUrl,
      url: marketingHomeLink(user),
      shareStyle: { bottom: 0 },
    });
  }

  override renderHeader() {
    // The arrow function keeps `this` bound to the screen, which a private method needs.
    return this.headerWith({ rightIcon: image.icon.share, rightLabel: "分享", onPressRight: () => this.#share() });
  }

  override renderBody() {
    const context = this.signedIn;
    return (
      <ParallaxScrollTabView
        locked
        renderHeaderItem={
          <>
            <HolderCard cardStore={this.#cardStore} onPress={() => this.showModal(screenName.STUDIO_SHARE, { title: "分享名片" })} />
            <Setting
              type="selector"
              item={{ name: "营销线索", value: this.#clueCount.data ?? 0 }}
              onPress={() => this.pushModal(screenName.LEADS_MARKETING_CLUE)}
            />
            {HMiniSpaceing}
          </>
        }
      >
        <TabPage tabLabel="热推服务">
          <HotServices context={context} host={this} />
        </TabPage>
        <ParallaxList
          tabLabel="推荐资讯"
          api={readInformation}
          pageNo={1}
          // The call returns all rows at once.
          pageSize={Infinity}
          loadMore={false}
          empty={{ title: "暂无浏览记录" }}
          renderItem={(entry) => <Information data={entry} onPress={() => this.openTarget(informationTarget(entry, context))} />}
        />
      </ParallaxScrollTabView>
    );
  }
}

/** The adviser's business card. It is updated when its data change. */
function HolderCard({ cardStore, onPress }: { cardStore: CardStore; onPress: () => void }) {
  // React calls both functions without their object, so they have to work when detached from the
  // store.
  const user = useSyncExternalStore(cardStore.subscribe, cardStore.read);
  return (
    <BaseTouchable className={styles.card} aria-label="分享名片" onPress={onPress}>
      <CardFace user={user} />
    </BaseTouchable>
  );
}
