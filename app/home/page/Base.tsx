import type { ReactNode } from "react";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { PageSection } from "@/store/TemplateConfig";
import { PullToRefresh } from "@/uiKit";
import type { CardHandle } from "../engine/CardFactory";
import { RefCollection } from "../engine/RefCollection";
import { CardHost } from "./CardHost";
import { loadPage, type LoadedPage } from "./loadPage";
import { ScrolledCards } from "./ScrolledCards";
import styles from "./Base.module.css";

interface BaseState {
  page?: LoadedPage;
}

/** A screen that shows one of the enterprise's pages: a column of cards that can be pulled down to refresh it. */
export abstract class Base<Params = {}> extends CardHost<Params, BaseState> {
  abstract readonly section: PageSection;
  readonly #cards = new RefCollection<CardHandle>();
  /** The `ref` for every card. It registers the card, so that `_onRefresh` refreshes it. */
  protected readonly cardRef = this.#cards.addRef;

  override componentDidMount(): void {
    super.componentDidMount();
    void this.reset();
  }

  /** Loads the page and creates its cards. */
  async reset(): Promise<void> {
    const page = await loadPage(this.section, this.signedIn, this.subscriber);
    if (!this.lifetime.isOver) this.setState({ page });
  }

  /** Resolves when all cards have been refreshed, even if some of them have failed. */
  readonly _onRefresh = async (): Promise<void> => {
    await Promise.allSettled(this.#cards.all.map((card) => card.refresh()));
  };

  /** Draws the cards that scroll. */
  abstract renderBodyComps(page: LoadedPage): ReactNode;

  override renderBody(): ReactNode {
    const { page } = this.state;
    return page && this.renderContainer(page);
  }

  protected renderContainer(page: LoadedPage): ReactNode {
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
