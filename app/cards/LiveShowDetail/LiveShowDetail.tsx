import type { LiveShow } from "@/net/records/LiveShow";
import { LiveShowAttachments } from "./LiveShowAttachments";
import { LiveShowInfo } from "./LiveShowInfo";
import { LiveShowIntroduction } from "./LiveShowIntroduction";
import styles from "./LiveShowDetail.module.css";

interface LiveShowDetailProps {
  data: LiveShow;
  openLiveShow: () => void;
  openPdf: (name: string | undefined, url: string) => void;
}

/** All that is known of a live show. */
export function LiveShowDetail({ data, openLiveShow, openPdf }: LiveShowDetailProps) {
  const { introduction, attachments } = data;
  return (
    <div className={styles.blocks}>
      <LiveShowInfo show={data} openLiveShow={openLiveShow} />
      {introduction && <LiveShowIntroduction headerTitle="详细介绍" html={introduction} />}
      {attachments && attachments.length > 0 && <LiveShowAttachments headerTitle="附件" data={attachments} openPdf={openPdf} />}
    </div>
  );
}
