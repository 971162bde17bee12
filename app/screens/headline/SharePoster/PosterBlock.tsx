/*
 * Picks the module that draws a block from the block's type and passes it the poster's width.
 */
import { Common, Finance, Overview, Stock } from "@/cards/SharePageModules/SharePageModules";
import type { User } from "@/common/User";
import type { BlockPoster } from "./HeadlinePosterData";
import styles from "./PosterBlock.module.css";

interface Props extends Pick<BlockPoster, "item" | "index"> {
  width: number;
  user: User;
}

/** The part of the paper on the poster: a whole block, or one item of a common block. */
export function PosterBlock({ item, index = 0, width, user }: Props) {
  // Used for overviews and stocks; the other two cases return their module without it.
  const heading = <h2 className={styles.heading}>{item.title}</h2>;
  switch (item.type) {
    case "OVERVIEW":
      return (
        <>
          {heading}
          <Overview data={item} posterWidth={width} />
        </>
      );
    case "STOCK":
      return (
        <>
          {heading}
          <Stock data={item} posterWidth={width} />
        </>
      );
    case "FINANCE":
      return <Finance data={item} user={user} posterWidth={width} />;
    default:
      // Cuts the list down to one item: with two items and `index` 1, `slice(1, 2)` keeps the
      // second. An index past the end gives an empty list, and missing `items` stay missing.
      return <Common data={{ ...item, items: item.items?.slice(index, index + 1) }} posterWidth={width} />;
  }
}
