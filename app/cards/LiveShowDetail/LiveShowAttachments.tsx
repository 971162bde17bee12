import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { LiveShowAttachment } from "@/net/records/LiveShow";
import styles from "./LiveShowAttachments.module.css";
import blocks from "./LiveShowDetail.module.css";

interface Props {
  headerTitle?: string;
  data?: readonly LiveShowAttachment[];
  openPdf: (name: string | undefined, url: string) => void;
}

/** The documents that belong to a show. */
export const LiveShowAttachments = ({ headerTitle, data = [], openPdf }: Props) => (
  <section className={blocks.block}>
    {headerTitle && data.length > 0 && <h2>{headerTitle}</h2>}
    {data.map(({ name, url }, index) => (
      <BaseTouchable key={index} className={styles.file} onPress={() => openPdf(name, url)}>
        <img src={image.discovery.liveShow.pdf} alt="" />
        <span>{name || "-"}</span>
      </BaseTouchable>
    ))}
  </section>
);
