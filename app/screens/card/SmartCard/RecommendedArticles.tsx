import { DotLoading } from "antd-mobile";
import { useState } from "react";
import { ArticleRow } from "@/cards/ArticleRow/ArticleRow";
import { convertDate } from "@/common";
import type { SignedIn } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { useRows } from "@/components/ParallaxList/useRows";
import { articleTarget } from "@/links/articleTarget";
import type { Paging } from "@/net/call";
import type { ArticleRow as Article } from "@/net/records/Article";
import type { Screen } from "@/uiKit";
import { NearEnd } from "./NearEnd";
import { readSection, type Recommended } from "./readSection";
import { SectionFrame } from "./SectionFrame";
import { articles } from "./sections";
import type { SectionHost } from "./useRecommended";
import styles from "./sections.module.css";

const PAGE_SIZE = 20;

interface Props {
  context: SignedIn;
  host: SectionHost & Pick<Screen, "showToast">;
}

/** The articles on the card, page by page. Without any there is nothing to see. */
export function RecommendedArticles({ context, host }: Props) {
  const [api] = useState(
    () =>
      ({ page = 0 }: Paging) =>
        readSection(articles, context, { page, pageSize: PAGE_SIZE }),
  );
  const { rows, hasMore, activity, refusal, call, ask, renew } = useRows<typeof api, Recommended<Article>>({ api, pageSize: PAGE_SIZE });
  // Independent advisers show no more than the first page.
  const offersMore = hasMore && !context.user.independent;

  /** On its page the adviser can take the article off the card. */
  const open = (article: Article) => {
    const target = articleTarget(article, context);
    host.follow(target && { ...target, props: { ...target.props, callback: renew } });
  };

  const loadMore = async () => {
    await call.loadMore();
    const { refusal: latest } = call.getState();
    if (latest) host.showToast(latest.text);
  };

  if (rows.length === 0 && !refusal) return null;
  const isLoading = activity === "refreshing";
  const failure = rows.length > 0 || isLoading ? undefined : refusal?.text;
  return (
    <SectionFrame title={articles.title} isLoading={isLoading} failure={failure} onRetry={ask}>
      {rows.map(({ item }, index) => {
        const { title, releaseTime, author, pictureUrl } = item;
        const day = convertDate(releaseTime, "yyyymmdd") || "-";
        return <ArticleRow key={index} title={title} day={day} source={author || "-"} picture={pictureUrl} onPress={() => open(item)} />;
      })}
      {offersMore && (
        <>
          <NearEnd key={rows.length} onSeen={() => void loadMore()} />
          <BaseTouchable className={styles.more} onPress={() => void loadMore()}>
            {activity === "loadingMore" ? <DotLoading /> : "点击加载更多"}
          </BaseTouchable>
        </>
      )}
    </SectionFrame>
  );
}
