import type { ComponentProps } from "react";
import { WealthArticleHead } from "@/cards/WealthArticle/WealthArticleHead";
import { WealthArticleRow } from "@/cards/WealthArticle/WealthArticleRow";
import styles from "./ListedArticle.module.css";

/** The article that a list begins with. */
export const FirstArticle = (props: ComponentProps<typeof WealthArticleHead>) => (
  <div className={styles.head}>
    <WealthArticleHead {...props} />
  </div>
);

/** Any other one. */
export const ListedArticle = ({ last, ...props }: ComponentProps<typeof WealthArticleRow> & { last: boolean }) => (
  <div className={styles.row} data-last={last}>
    <WealthArticleRow {...props} />
  </div>
);
