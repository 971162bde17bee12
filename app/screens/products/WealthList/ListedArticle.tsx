import type { ComponentProps } from "react";
import { WealthArticleHead } from "@/cards/WealthArticle/WealthArticleHead";
import { WealthArticleRow } from "@/cards/WealthArticle/WealthArticleRow";
import styles from "./ListedArticle.module.css";

/** The first article of a list, which is larger. */
export const FirstArticle = (props: ComponentProps<typeof WealthArticleHead>) => (
  <div className={styles.head}>
    <WealthArticleHead {...props} />
  </div>
);

/** Any further article of a list. */
export const ListedArticle = ({ last, ...props }: ComponentProps<typeof WealthArticleRow> & { last: boolean }) => (
  <div className={styles.row} data-last={last}>
    <WealthArticleRow {...props} />
  </div>
);
