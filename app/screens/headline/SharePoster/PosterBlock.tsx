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
  const style = { width };
  const heading = <h2 className={styles.heading}>{item.title}</h2>;
  switch (item.type) {
    case "OVERVIEW":
      return (
        <>
          {heading}
          <Overview data={item} style={style} />
        </>
      );
    case "STOCK":
      return (
        <>
          {heading}
          <Stock data={item} style={style} />
        </>
      );
    case "FINANCE":
      return <Finance data={item} user={user} style={style} />;
    default:
      return <Common data={{ ...item, items: item.items?.slice(index, index + 1) }} style={style} />;
  }
}
