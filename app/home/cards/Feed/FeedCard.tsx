/*
 * Shows posts in one tab per category, below the other cards of the page, which arrive as
 * `children`. The factory creates the actions and the tracking state once; the component loads the
 * categories and draws a FeedPage for each. Every FeedPage loads its own entries, and the card
 * reaches them through a collection of refs when the page is refreshed. Until categories are
 * loaded, there is just the tab for all entries.
 */
import { useImperativeHandle, useState } from "react";
import { feedActions } from "@/cards/feed/feedActions";
import { all, loadFeedCategories } from "@/cards/feed/feedCategories";
import { FeedEntry } from "@/cards/feed/FeedEntry";
import { FeedParallaxContainer } from "@/cards/feed/FeedParallaxContainer";
import { screenName, track } from "@/common";
import type { FeedItem } from "@/net/records/FeedItem";
import type { ParallaxCardFactory } from "../../engine/CardFactory";
import { RefCollection } from "../../engine/RefCollection";
import { useCardData } from "../../engine/useCardData";
import { FeedPage, type FeedPageHandle } from "./FeedPage";

/** Ready-made posts that advisers forward to win customers. The card has a tab for each category, and is below the page's other cards. */
export const FeedCard: ParallaxCardFactory = (config, page) => {
  // Changed in place and shared by the handlers below. It is no React state, so a change draws
  // nothing; events read it when they are sent.
  const { context, pushModal } = page;
  /** The categories and the index of the selected one, which are added to the tracking events. */
  const tabs = { categoryList: [all], selectedCategoryIndex: 0 };

  const actions = feedActions(page, (record, suffix) => track.point({ config, ...tabs, ...record }, suffix));

  const getCategory = async () => {
    const reply = await loadFeedCategories();
    // A failed reply leaves the last known categories in the events.
    if (reply.data) tabs.categoryList = reply.data;
    return reply;
  };
  const handleTabChange = (index: number) => {
    // Sent before the index changes: going from tab 0 to tab 2 reports `idx` 2 with
    // `selectedCategoryIndex` 0.
    track.point({ config, ...tabs, idx: index }, "type");
    tabs.selectedCategoryIndex = index;
  };
  const toHelper = () => {
    track.point({ config }, "shared");
    pushModal(screenName.LEADS_HELPER_TRANSMIT);
  };
  // The list can contain null, which draws nothing.
  const renderItem = (item: FeedItem | null, index: number) =>
    item && (
      <FeedEntry key={item.id} item={item} isFirst={index === 0} context={context} shareTitle={config.shareTitle} actions={actions} />
    );

  return function Feed({ ref, children, refreshControl }) {
    // Gets no ref, because the card's own handle below has to refresh the pages as well.
    const { data: categories = [all], refresh: loadCategories } = useCardData(undefined, getCategory);
    // Kept in state so that all renders share one collection.
    const [pages] = useState(() => new RefCollection<FeedPageHandle>());
    const refresh = async () => {
      // Not awaited: the returned promise settles with the categories, while the lists may still
      // be loading.
      for (const feedPage of pages.all) feedPage.refresh();
      await loadCategories();
    };
    useImperativeHandle(ref, () => ({ refresh }));

    return (
      <FeedParallaxContainer config={config} header={children} refreshControl={refreshControl} onChangeTab={handleTabChange}>
        {categories.map(({ id, name }) => (
          <FeedPage key={id ?? "all"} ref={pages.addRef} categoryId={id} tabLabel={name} renderItem={renderItem} onPressMore={toHelper} />
        ))}
      </FeedParallaxContainer>
    );
  };
};
