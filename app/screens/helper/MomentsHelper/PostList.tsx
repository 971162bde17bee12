/*
 * Shows posts from whichever API call it is given, so the recommendations, the categories and the
 * insurance posts share one list. It keeps no posts itself: `FlatList` calls `call` with the
 * category, and presses go to the handlers in `actions`. Memoizing works only while the parent
 * passes the same `actions` object and the same `call`.
 */
import { memo, useRef } from "react";
import { WxCircle } from "@/cards/cardLibrary";
import { image } from "@/common";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { api } from "@/net/api";
import type { Id } from "@/net/records/Id";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { FlatList } from "@/uiKit";
import styles from "./PostList.module.css";

/** Handlers for the buttons of a post. */
export interface PostActions {
  forward: (post: MomentsPost) => void;
  openArticle: (post: MomentsPost) => void;
  /**
   * `index` counts from 0 within `pictures`.
   */
  openPictures: (pictures: string[], index: number) => void;
}

interface Props {
  call: typeof api.listMomentsContent;
  /**
   * Missing for the recommendations, which belong to no category.
   */
  categoryId?: Id;
  actions: PostActions;
}

/**
 * Stands above the posts and is repeated in `renderEmpty`, so an empty list keeps the same top.
 */
const head = <img src={image.leads.wxCircle} alt="" className={styles.head} />;

/** Memoized, because the screen renders again when its dialog opens or closes. */
export const PostList = memo(function PostList({ call, categoryId, actions }: Props) {
  // Gives the empty view access to the list's `refresh`, so that a press there loads the posts
  // again.
  const list = useRef<FlatListHandle>(null);
  return (
    <FlatList
      ref={list}
      leads
      api={call}
      param={{ categoryId }}
      renderHeader={() => head}
      renderItem={({ item }) =>
        item && (
          <WxCircle data={item} onPressForward={actions.forward} onPressArticle={actions.openArticle} onPressImage={actions.openPictures} />
        )
      }
      renderEmpty={
        <>
          {head}
          <EmptyView title="暂无内容" onPress={() => list.current?.refresh()} />
        </>
      }
    />
  );
});
