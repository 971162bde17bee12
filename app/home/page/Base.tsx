import type { ReactNode } from "react";
import { FailureView } from "@/components/EmptyView/FailureView";
import { ConfigManager } from "@/store/ConfigManager";
import type { PageSection } from "@/store/TemplateConfig";
import { PullToRefresh } from "@/uiKit";
import type { CardHandle } from "../engine/CardFactory";
import { RefCollection } from "../engine/RefCollection";
import { CardHost } from "./CardHost";
import { createPage, type PageCards } from "./createPage";
import { ScrolledCards } from "./ScrolledCards";
import styles from "./Base.module.css";

/** A screen that shows one of the enterprise's pages: a column of cards that can be pulled down to refresh it. */
export abstract class Base<Params = {}> extends CardHost<Params> {
  abstract readonly section: PageSection;
  #page: PageCards | undefined;
  readonly #cards = new RefCollection<CardHandle>();
  /** The `ref` for every card. It registers the card, so that `_onRefresh` refreshes it. */
  protected readonly cardRef = this.#cards.addRef;

  override componentDidMount(): void {
    super.componentDidMount();
    if (!ConfigManager.config) void ConfigManager.getConfig().then(() => this.forceUpdate());
  }

  /** Missing until the configuration has loaded. The tabs open only after that, so their first picture already shows the cards. */
  protected get page(): PageCards | undefined {
    const { config } = ConfigManager;
    if (config) this.#page ??= createPage(config, this.section, this.signedIn, this.subscriber);
    return this.#page;
  }

  /** Resolves when all cards have been refreshed, even if some of them have failed. */
  readonly _onRefresh = async (): Promise<void> => {
    await Promise.allSettled(this.#cards.all.map((card) => card.refresh()));
  };

  /** Draws the cards that scroll. */
  abstract renderBodyComps(page: PageCards): ReactNode;

  override renderBody(): ReactNode {
    return this.page && this.renderContainer(this.page);
  }

  protected renderContainer(page: PageCards): ReactNode {
    const { TopComp, TopInnerComp, ParallaxComp, bodyComps } = page;
    const refreshControl = <PullToRefresh onRefresh={this._onRefresh} />;
    const content = (
      <>
        {TopInnerComp && (
          <div className={styles.inner}>
            <TopInnerComp ref={this.cardRef} />
          </div>
        )}
        {bodyComps.length > 0 && <div className={styles.body}>{this.renderBodyComps(page)}</div>}
      </>
    );
    return (
      <div className={styles.page}>
        {TopComp && <TopComp ref={this.cardRef} />}
        {ParallaxComp ? (
          <ParallaxComp ref={this.cardRef} refreshControl={refreshControl}>
            {content}
          </ParallaxComp>
        ) : (
          <ScrolledCards refreshControl={refreshControl}>{content}</ScrolledCards>
        )}
        {bodyComps.length > 0 && (
          <div className={styles.nothing}>
            <FailureView msg="暂无内容，请检查网络后重试" onRetry={this._onRefresh} />
          </div>
        )}
      </div>
    );
  }
}
