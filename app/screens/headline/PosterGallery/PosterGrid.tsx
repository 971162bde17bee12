import { memo } from "react";
import { api, oss } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { PosterQuery } from "@/net/calls/posters";
import type { Poster } from "@/net/records/Poster";
import { FlatList, Image } from "@/uiKit";
import styles from "./PosterGrid.module.css";

/** Tells the object storage to reduce the pictures to the size of a tile. */
const TILE_PROCESSING = "resize,m_fill,h_338,w_236,format,jpeg";

interface Props {
  query: PosterQuery;
  onPress: (poster: Poster) => void;
}

/** Memoized, because the screen renders again whenever another tab is opened. */
export const PosterGrid = memo(function PosterGrid({ query, onPress }: Props) {
  return (
    <FlatList
      leads
      api={api.listPosterByCategory}
      param={query}
      numColumns={3}
      renderItem={({ item, index, last }) => (
        <BaseTouchable
          className={styles.tile}
          data-last={last || undefined}
          activeOpacity={0.8}
          aria-label={`海报${index + 1}`}
          onPress={() => onPress(item)}
        >
          <Image source={{ uri: item.uri && oss.processed(item.uri, TILE_PROCESSING) }} className={styles.picture} />
        </BaseTouchable>
      )}
      empty={{ title: "暂无海报" }}
    />
  );
});
