/*
 * Draws the adviser's page from top to bottom: the card with its style button, the sections of
 * recommended items, and a footer. The share sheet is mounted next to them and keeps its own open
 * state, so the card's share action opens it by calling `show` through a ref. One card store feeds
 * both the visible card and the sheet, so a reload started by the sheet concerns the card on the
 * page too. The sections get the signed-in context and this screen as their host.
 */
import { createRef } from "react";
import { CardStore, MarketingPageCard } from "@/cards/cardLibrary";
import { env, image, screenName } from "@/common";
import type { User } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { Screen } from "@/uiKit";
import { ChosenItems } from "./ChosenItems";
import { RecommendedArticles } from "./RecommendedArticles";
import { activities, affairs, services } from "./sections";
import { CardShareSheet, type CardShareSheetHandle } from "./sharing/CardShareSheet";
import styles from "./SmartCard.module.css";

/** Openers also pass `user` and `token`, but the screen reads them from the phone. */
export interface SmartCardParams {
  user?: User | null;
  token?: string | null;
  title?: string;
}

/** The adviser's page for customers: the business card, and what the adviser recommends on it. */
export class SmartCard extends Screen<SmartCardParams> {
  /** Shared by all cards on the page, so that the adviser is loaded only once. */
  readonly #cardStore = new CardStore(() => this.showErrorToast("接口访问出错"));
  /**
   * Null until the sheet has mounted. The optional call in `shareCard` then does nothing.
   */
  readonly #shareSheet = createRef<CardShareSheetHandle>();

  readonly #changeCardStyle = (): void => this.pushModal(screenName.LEADS_MARKETING_PAGE_CHANGE_CARD);

  override renderBody() {
    const context = this.signedIn;
    // Spread into the sections below. With `env.isPlexa` set, services and affairs aren't mounted,
    // so activities and articles remain.
    const place = { context, host: this };
    return (
      <div className={styles.page}>
        <div className={styles.band} />
        <div className={styles.head}>
          <BaseTouchable className={styles.style} aria-label="更换样式" onPress={this.#changeCardStyle}>
            <img src={image.discovery.marketingPage.changeCardBtn} alt="" />
          </BaseTouchable>
          <MarketingPageCard
            cardStore={this.#cardStore}
            editCard={() => this.pushModal(screenName.STUDIO_SHARE_EDIT, { source: "Card" })}
            shareCard={() => this.#shareSheet.current?.show()}
            toast={(text) => this.showToast(text)}
          />
        </div>
        <div>
          {!env.isPlexa && (
            <>
              <ChosenItems section={services} {...place} />
              <ChosenItems section={affairs} {...place} />
            </>
          )}
          <ChosenItems section={activities} {...place} />
          <RecommendedArticles {...place} />
          <div className={styles.footer}>{context.user.shortBy || "-"}</div>
        </div>
        <CardShareSheet ref={this.#shareSheet} host={this} cardStore={this.#cardStore} />
      </div>
    );
  }
}
