/*
 * Turns an article into the data of a `WebView` page, with the release time formatted and the
 * escapes in the text decoded; content that gives no string becomes an empty text. Messages from
 * the page go to `onMessage` unchanged.
 */
import { convertDate, asString } from "@/common";
import { decodeEscapes } from "@/common/decodeEscapes";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { Article } from "@/net/records/Article";
import { WebView } from "@/uiKit";
import styles from "./ArticleDetail.module.css";

interface Props {
  article: Article;
  onMessage: (message: PageToAppMessage) => void;
}

export const ArticleText = ({ article: { title, author, releaseTime, content }, onMessage }: Props) => (
  <div className={styles.article}>
    <WebView
      source="infor_content"
      data={{
        title,
        author,
        releaseTime: convertDate(releaseTime, "yyyymmddhhmm"),
        content: decodeEscapes(asString(content) ?? ""),
      }}
      scrollEnabled={false}
      handleMessage={onMessage}
    />
  </div>
);
