import { WebView } from "@/uiKit";
import blocks from "./LiveShowDetail.module.css";

interface Props {
  headerTitle?: string;
  html?: string;
}

/** What the show is about, as the enterprise has laid it out. */
export const LiveShowIntroduction = ({ headerTitle, html }: Props) => (
  <section className={blocks.block}>
    {headerTitle && html && <h2>{headerTitle}</h2>}
    <WebView data={{ content: html }} />
  </section>
);
