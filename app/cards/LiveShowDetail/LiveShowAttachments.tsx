/*
 * Lists a show's documents as rows that open them. The heading needs both a title and at least one
 * document, so an empty list leaves no lone heading.
 */
import { image } from "@/common";
import type { LiveShowAttachment } from "@/net/records/LiveShow";
import { FileRow } from "../FileRow/FileRow";
import blocks from "./LiveShowDetail.module.css";

interface Props {
  headerTitle?: string;
  data?: readonly LiveShowAttachment[];
  /**
   * `name` may be undefined, because an attachment can come without one. The receiver has to cope
   * with that.
   */
  openPdf: (name: string | undefined, url: string) => void;
}

/** The documents that belong to a show. */
export const LiveShowAttachments = ({ headerTitle, data = [], openPdf }: Props) => (
  <section className={blocks.block}>
    {headerTitle && data.length > 0 && <h2>{headerTitle}</h2>}
    {data.map(({ name, url }, index) => (
      <FileRow key={index} icon={image.discovery.liveShow.pdf} name={name} onPress={() => openPdf(name, url)} />
    ))}
  </section>
);
