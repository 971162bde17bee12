/*
 * Shows article rows with a cover, without one, and without any data at all.
 */
import { ArticleRow } from "./ArticleRow";

export default {
  "有封面、没有封面、什么都没有": (
    <>
      <ArticleRow title="黄金又创新高，现在还能不能买" day="05-03" source="市场观察" picture="/pictures/article/1.svg" />
      <ArticleRow title="给父母买保险之前，先把这三张体检报告放在一起看：健康告知里最容易漏掉的几项" source="天维财富" readers="1286" />
      <ArticleRow />
    </>
  ),
};
