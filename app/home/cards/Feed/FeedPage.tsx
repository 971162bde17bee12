import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { More } from "@/cards/feed/feedViews";
import { api } from "@/common";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { FeedItem } from "@/net/records/FeedItem";
import { ParallaxList } from "@/uiKit";

/** The list's methods for the tab view. Without `handleLoadMore`, more rows load only when the adviser presses 点击加载更多. */
export type FeedPageHandle = Pick<ParallaxListHandle, "refresh" | "isEmpty" | "scrollEmptyView">;

interface Props {
  ref?: Ref<FeedPageHandle | null>;
  /** If it is missing, the entries of all categories are shown. */
  categoryId?: number;
  /** The tab's text, which the tab view reads. */
  tabLabel?: string;
  /** The height of the content above the tabs. The tab view sets it. */
  headerHeight?: number;
  renderItem: (item: FeedItem, index: number) => ReactNode;
  onPressMore: () => void;
}

/** The entries of one category or of all. */
export function FeedPage({ ref, categoryId, headerHeight, renderItem, onPressMore }: Props) {
  const list = useRef<ParallaxListHandle<FeedItem>>(null);
  useImperativeHandle<FeedPageHandle | null, FeedPageHandle | null>(ref, () => {
    const { refresh, isEmpty, scrollEmptyView } = list.current!;
    return { refresh, isEmpty, scrollEmptyView };
  }, []);

  return (
    <>
      <More onPress={onPressMore} />
      <ParallaxList
        ref={list}
        api={api.getV2ContentList}
        param={categoryId === undefined ? {} : { categoryId }}
        headerHeight={headerHeight}
        renderItem={renderItem}
      />
    </>
  );
}
