import { type ReactNode, type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from "react";
import { More } from "@/cards/feed/feedViews";
import { api } from "@/common";
import { onAnotherChance } from "@/common/anotherChance";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { FeedItem } from "@/net/records/FeedItem";
import { ParallaxList } from "@/uiKit";

/** By a list's whole handle the tab view would load further rows, which are only to come when they are asked for. */
export type FeedPageHandle = Pick<ParallaxListHandle, "refresh" | "isEmpty" | "scrollEmptyView">;

interface Props {
  ref?: Ref<FeedPageHandle | null>;
  /** Everything where it is missing. */
  categoryId?: number;
  /** Read by the tab view. */
  tabLabel?: string;
  /** The tab view hands it over. */
  headerHeight?: number;
  renderItem: (item: FeedItem, index: number) => ReactNode;
  onPressMore: () => void;
}

type Query = Parameters<typeof api.getV2ContentList>[0];

/** The entries of one category. */
export function FeedPage({ ref, categoryId, headerHeight, renderItem, onPressMore }: Props) {
  const list = useRef<ParallaxListHandle<FeedItem>>(null);
  useImperativeHandle<FeedPageHandle | null, FeedPageHandle | null>(ref, () => {
    const { refresh, isEmpty, scrollEmptyView } = list.current!;
    return { refresh, isEmpty, scrollEmptyView };
  }, []);

  // Nothing is said of a failure. Where no rows show it leaves an empty page, until there is another chance.
  const [isMissing, setIsMissing] = useState(false);
  const load = useCallback(async (query: Query) => {
    const reply = await api.getV2ContentList(query);
    const leavesNothing = !reply.success && list.current?.isEmpty() === true;
    setIsMissing(leavesNothing);
    return leavesNothing ? { success: true } : reply;
  }, []);
  useEffect(() => (isMissing ? onAnotherChance(() => void list.current?.refresh()) : undefined), [isMissing]);

  return (
    <>
      <More onPress={onPressMore} />
      <ParallaxList
        ref={list}
        api={load}
        param={categoryId === undefined ? {} : { categoryId }}
        headerHeight={headerHeight}
        renderItem={renderItem}
      />
    </>
  );
}
