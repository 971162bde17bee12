import { api, image, asArray, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { WechatArticle } from "@/net/records/WechatArticle";
import { useQuery } from "@/screen/useQuery";
import { ExplanationButton, RoundPicture } from "@/uiKit";
import styles from "./ForwardingAssistant.module.css";

const ARTICLES = { pageSize: 5 };

/** Removes the year, such as "2026-", which recent articles don't need. */
const withoutYear = (time: unknown) => asString(time)?.replace(/^\d{4}-/, "");

/** Lists recent articles. The adviser can edit them without entering a link. */
export function RecentArticles({ onPress }: { onPress: (article: WechatArticle) => void }) {
  const { data: official, isPending } = useQuery(() => api.listWechatArticleFromWechatPublic(ARTICLES));
  const { data: popular } = useQuery(() => api.listWechatArticle(ARTICLES));
  // Shows nothing until the official account's articles have loaded, because they would push the others down.
  if (isPending) return null;
  return (
    <>
      <Articles
        title={official?.wechatName || "企业公众号"}
        picture={official?.wechatUrl}
        explanation="每天自动获取企业公众号最新发布文章，点击可快速编辑"
        articles={official?.articles}
        onPress={onPress}
      />
      <Articles
        title="你的同事都在转"
        explanation="为您推荐24小时内企业员工转发最多的微信公众号文章，点击可快速编辑"
        articles={popular?.content}
        onPress={onPress}
      />
    </>
  );
}

interface ArticlesProps {
  title: string;
  picture?: string;
  explanation: string;
  articles?: WechatArticle[];
  onPress: (article: WechatArticle) => void;
}

function Articles({ title, picture, explanation, articles, onPress }: ArticlesProps) {
  const rows = asArray(articles);
  if (rows.length === 0) return null;
  return (
    <section className={styles.articles}>
      <header>
        {picture && <RoundPicture uri={picture} size={22} pixels={90} />}
        <h2 data-lines={1}>{title}</h2>
        <ExplanationButton icon={image.leads.helper.info} size={16} paragraphs={[explanation]} />
      </header>
      {rows.map((article, index) => (
        <BaseTouchable key={index} isRow className={styles.article} onPress={() => onPress(article)}>
          <span data-lines={1}>{article.title || "-"}</span>
          <time>{withoutYear(article.timePublished)}</time>
        </BaseTouchable>
      ))}
    </section>
  );
}
