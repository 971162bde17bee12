/*
 * Shows the recommended articles as a list that grows page by page. `useRows` keeps the rows and
 * calls the function in `api` for each page. The next page is requested when the trigger after the
 * rows comes into view, or when the button is pressed.
 */
import { DotLoading } from "antd-mobile";
import { useState, useEffect, useEffectEvent, useRef } from "react";
import { ArticleRow } from "@/cards/ArticleRow/ArticleRow";
import { convertDate, asArray } from "@/common";
import type { SignedIn } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { useRows } from "@/components/ParallaxList/useRows";
import { articleTarget } from "@/links/articleTarget";
import type { Paging } from "@/net/call";
import type { ArticleSummary as Article } from "@/net/records/Article";
import type { Screen } from "@/uiKit";
import { readSection, type Recommended } from "./readSection";
import { SectionFrame } from "./SectionFrame";
import { articles } from "./sections";
import type { SectionHost } from "./useRecommended";
import styles from "./sections.module.css";

/**
 * The request and `useRows` must use the same size, because a shorter page counts as the last one.
 */
const PAGE_SIZE = 20;

interface Props {
  context: SignedIn;
  host: SectionHost & Pick<Screen, "showToast" | "isInFront">;
}

/** The articles on the card, loaded page by page. If there are none, the section is hidden. */
export function RecommendedArticles({ context, host }: Props) {
  // The initialiser runs once, so `useRows` gets the same function in each render. The function
  // keeps the `context` of the first render.
  const [api] = useState(() => async ({ page = 0 }: Paging) => {
    const { data = [], entryCount = 0, ...reply } = await readSection(articles, context, { page, pageSize: PAGE_SIZE });
    // Adds an empty row for each withdrawn article, because a page with fewer rows would be taken for the last one.
    const withdrawn = Array<undefined>(Math.max(entryCount - data.length, 0)).fill(undefined);
    // For example, 20 entries with one withdrawn article give 19 articles and 1 empty row, which
    // is still a full page.
    return { ...reply, data: [...data, ...withdrawn] };
  });
  const { rows, page, hasMore, activity, error, call, restart } = useRows<typeof api, Recommended<Article>>({
    api,
    formatData: asArray,
    pageSize: PAGE_SIZE,
  });
  // For independent advisers, the card only shows the first page.
  const offersMore = hasMore && !context.user.independent;

  const loadMore = async () => {
    // The state may still hold the error of an earlier attempt. Comparing the errors before and
    // after the call makes sure that only a new one is reported.
    const { error: before } = call.getState();
    await call.loadMore();
    const { error: latest } = call.getState();
    if (latest && latest !== before && host.isInFront) host.showToast(latest.text);
  };

  // Even without rows, the section appears if there is an error to show or another page to offer.
  if (rows.length === 0 && !error && !offersMore) return null;
  const isLoading = activity === "refreshing";
  // Once there are rows, they stay without an error above them, and `loadMore` reports a failed
  // page as a toast.
  const failure = rows.length > 0 || isLoading ? undefined : error?.text;
  return (
    <SectionFrame title={articles.title} isLoading={isLoading} failure={failure} onRetry={restart}>
      {rows.map(({ item }, index) => {
        const { title, releaseTime, author, pictureUrl } = item;
        const day = convertDate(releaseTime, "yyyymmdd") || "-";
        return (
          <ArticleRow
            key={index}
            title={title}
            day={day}
            source={author || "-"}
            picture={pictureUrl}
            onPress={() => host.openTarget(articleTarget(item, context))}
          />
        );
      })}
      {offersMore && (
        <>
          <LoadMoreTrigger key={page} onSeen={() => void loadMore()} />
          <BaseTouchable className={styles.more} onPress={() => void loadMore()}>
            {activity === "loadingMore" ? <DotLoading /> : "点击加载更多"}
          </BaseTouchable>
        </>
      )}
    </SectionFrame>
  );
}

/** Calls `onSeen` shortly before the last rows come into view. */
function LoadMoreTrigger({ onSeen }: { onSeen: () => void }) {
  const mark = useRef<HTMLDivElement>(null);
  // The effect runs once per mount, and would otherwise keep calling the `onSeen` of the first
  // render.
  const callOnSeen = useEffectEvent(onSeen);
  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && callOnSeen());
    // An observer reports the initial state soon after it starts. The `key` mounts a new trigger
    // for each page, so if the mark is still in view after a page, the next one is loaded too.
    observer.observe(mark.current!);
    return () => observer.disconnect();
  }, []);
  return <div ref={mark} className={styles.nearEnd} />;
}
