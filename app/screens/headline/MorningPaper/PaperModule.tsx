/*
 * Chooses the component that draws a block of the morning paper and connects its buttons to the
 * handlers in `PaperActions`. `PaperModule` deals with the blocks that need special treatment and
 * hands the others to `NewsModule`, whose blocks can all be hidden and made into a poster. Neither
 * keeps any state: a tap goes up to the owner of the actions, and the changed block comes back
 * through the props.
 */
import type { PressedService } from "@/cards/RelatedProduct/RelatedServices";
import type { CommonBlock, FinanceBlock, OverviewBlock, PageBlock, StockBlock } from "@/cards/SharePageModules/PageBlock";
import { ADShow, Audio, Calendar, Card, Common, Finance, Overview, Product, Stock } from "@/cards/SharePageModules/SharePageModules";
import type { User } from "@/common/User";
import type { HeadlineBanner, HeadlineItem } from "@/net/records/Headline";
import type { HideableBlock } from "./hiding";

/** Handlers for the buttons in the blocks. */
export interface PaperActions {
  /**
   * Gets the block as it is shown now, because its current `hide` decides whether it will be
   * hidden or shown again.
   */
  toggleHidden(block: HideableBlock): void;
  shareCalendar(): void;
  copyOverview(items: readonly HeadlineItem[]): void;
  /** Makes a poster of the block. For a common block, `index` selects the item to show. */
  makePoster(block: OverviewBlock | FinanceBlock | StockBlock | CommonBlock, index?: number): void;
  /**
   * Takes no block, like `replaceHeadline`, because the paper may have to be reloaded before the
   * form opens.
   */
  comment(): void;
  replaceHeadline(): void;
  showArticle(item: HeadlineItem): void;
  openBanner(banner: HeadlineBanner): void;
  pickServices(): void;
  showService(service: PressedService): void;
  showErrorToast(text: string): void;
}

interface Props {
  block: PageBlock;
  user: User;
  /**
   * Some handlers are passed on without this object, so they must not rely on `this` being the
   * actions. Arrow functions meet this rule.
   */
  actions: PaperActions;
}

/** One block of the paper. */
export function PaperModule({ block, user, actions }: Props) {
  switch (block.type) {
    case "CALENDAR":
      return <Calendar data={block} onShare={actions.shareCalendar} onHideAction={() => actions.toggleHidden(block)} />;
    case "AUDIO":
      return <Audio data={block.data} />;
    case "CARD":
      // Independent advisers have no business card.
      return user.independent ? null : (
        <Card data={block} toast={actions.showErrorToast} onHideAction={() => actions.toggleHidden(block)} />
      );
    case "ADSHOW":
      return <ADShow data={block} onPress={() => actions.openBanner(block)} onHideAction={() => actions.toggleHidden(block)} />;
    case "PRODUCT":
      return <Product data={block} onAdd={actions.pickServices} onShow={actions.showService} />;
    // Common blocks also end up here, including those without a type.
    default:
      return <NewsModule block={block} user={user} actions={actions} />;
  }
}

function NewsModule({ block, user, actions }: Props & { block: OverviewBlock | FinanceBlock | StockBlock | CommonBlock }) {
  const common = {
    onHideAction: () => actions.toggleHidden(block),
    // Only a common block needs the index, since it can have several items to choose from.
    onCardShareAction: (index?: number) => actions.makePoster(block, index),
  };
  switch (block.type) {
    case "OVERVIEW":
      return <Overview data={block} onCopy={actions.copyOverview} {...common} />;
    case "FINANCE":
      return <Finance data={block} user={user} onComment={actions.comment} onReplace={actions.replaceHeadline} {...common} />;
    case "STOCK":
      return <Stock data={block} {...common} />;
    default:
      return <Common data={block} onShow={actions.showArticle} {...common} />;
  }
}
