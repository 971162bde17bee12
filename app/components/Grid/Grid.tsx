import { style } from "@/common/style";
import { GridTile, type GridTileProps } from "./GridTile";
import styles from "./Grid.module.css";

type Tile = Pick<GridTileProps, "title" | "image" | "badge" | "unReadNum">;

interface Props<Item extends Tile> {
  data: readonly Item[];
  /** Tiles per row. */
  count: number;
  itemHeight?: number;
  /** Draws lines between the tiles. */
  hasBoard?: boolean;
  onItemPress?: (tile: Item, index: number) => void;
}

const board = { ...style.borderBottom, ...style.borderRight };

/** Icons with their titles, in rows. */
export function Grid<Item extends Tile>({ data, count, itemHeight, hasBoard, onItemPress }: Props<Item>) {
  return (
    <div className={styles.grid} style={{ gridTemplateColumns: `repeat(${count}, minmax(0, 1fr))` }}>
      {data.map((tile, index) => (
        <GridTile
          key={index}
          title={tile.title}
          image={tile.image}
          badge={tile.badge}
          unReadNum={tile.unReadNum}
          itemHeight={itemHeight}
          style={hasBoard ? board : undefined}
          onItemPress={() => onItemPress?.(tile, index)}
        />
      ))}
    </div>
  );
}
