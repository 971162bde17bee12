import { useImperativeHandle, useState } from "react";
import type { FeedContent } from "@/cards/feed/FeedContent";
import { FeedParallaxContainer } from "@/cards/feed/FeedParallaxContainer";
import { openContent } from "@/cards/feed/openContent";
import { feedSharing } from "@/cards/feed/sharing/feedSharing";
import { api, screenName, track } from "@/common";
import type { FeedItem } from "@/net/records/FeedItem";
import type { ParallaxCardFactory } from "../../engine/CardFactory";
import { Gathered } from "../../engine/Gathered";
import { useCardData } from "../../engine/useCardData";
import { FeedEntry } from "./FeedEntry";
import { FeedPage, type FeedPageHandle } from "./FeedPage";

interface Category {
  id?: number;
  name: string;
}

const all: Category = { name: "全部" };

/** Ready-made posts that advisers forward to win customers, a tab for each category, below the page's other cards. */
export const FeedCard: ParallaxCardFactory = (config, page) => {
  const { context, pushModal, showModal } = page;
  /** What the adviser looks at, for the events. */
  const place = { categoryList: [all], selectedCategoryIndex: 0 };

  const handleFeedContentTrack = (data: object) => track.point({ config, ...place, data }, "content");
  const handleFeedShareTrack = (item: object) => track.point({ config, ...place, item }, "get_customer");
  const share = feedSharing({ ...page, track: handleFeedShareTrack });

  const getCategory = async () => {
    const { success = false, param } = await api.getV2ContentCategoryList({ pageSize: 100 });
    if (success && param) place.categoryList = [all, ...param.filter(Boolean)];
    return { success, data: place.categoryList };
  };
  const handleTabChange = (index: number) => {
    track.point({ config, ...place, idx: index }, "type");
    place.selectedCategoryIndex = index;
  };
  const toHelper = () => {
    track.point({ config }, "shared");
    pushModal(screenName.LEADS_HELPER_TRANSMIT, { ...context });
  };
  const toContent = (content: FeedContent) => {
    handleFeedContentTrack(content);
    openContent(content, page);
  };
  const onPressImage = (item: FeedItem, images: string[], index: number) => {
    showModal(screenName.GALLERY, { images, index });
    handleFeedContentTrack({ ...item, title: item.title || "分享图片", media: "IMAGE", uri: images[index] });
  };
  const renderItem = (item: FeedItem | null) =>
    item && (
      <FeedEntry
        key={item.id}
        item={item}
        context={context}
        shareTitle={config.shareTitle}
        onShare={() => share(item)}
        onPress={toContent}
        onPressPicture={(images, index) => onPressImage(item, images, index)}
      />
    );

  return function Feed({ ref, children, refreshControl }) {
    const { data: categories = [all], refresh: loadCategories } = useCardData(undefined, getCategory);
    const [pages] = useState(() => new Gathered<FeedPageHandle>());
    const refresh = async () => {
      await loadCategories();
      for (const feedPage of pages.all) feedPage.refresh();
    };
    useImperativeHandle(ref, () => ({ refresh }));

    return (
      <FeedParallaxContainer config={config} header={children} refreshControl={refreshControl} onChangeTab={handleTabChange}>
        {categories.map(({ id, name }) => (
          <FeedPage key={id ?? "all"} ref={pages.take} categoryId={id} tabLabel={name} renderItem={renderItem} onPressMore={toHelper} />
        ))}
      </FeedParallaxContainer>
    );
  };
};
