/*
 * Stacks the facts about a show, its introduction and its documents. The presses are passed up to
 * the caller, and nothing is opened here.
 */
import { image } from "@/common";
import type { LiveShow } from "@/net/records/LiveShow";
import { ContentBlock } from "../ContentBlock/ContentBlock";
import { LiveShowInfo } from "./LiveShowInfo";
import styles from "./LiveShowDetail.module.css";

interface LiveShowDetailProps {
  data: LiveShow;
  openLiveShow: () => void;
  openPdf: (name: string | undefined, url: string) => void;
}

export function LiveShowDetail({ data, openLiveShow, openPdf }: LiveShowDetailProps) {
  // Both may be undefined. The mapping of `attachments` then stays undefined as well, and
  // ContentBlock shows no heading for a block without content.
  const { introduction, attachments } = data;
  const { pdf: icon } = image.discovery.liveShow;
  return (
    <div className={styles.blocks}>
      <LiveShowInfo show={data} openLiveShow={openLiveShow} />
      <ContentBlock title="详细介绍" html={introduction} />
      <ContentBlock title="附件" files={attachments?.map(({ name, url }) => ({ name, icon, onPress: () => openPdf(name, url) }))} />
    </div>
  );
}
