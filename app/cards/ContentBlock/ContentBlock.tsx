import { image } from "@/common";
import { WebView } from "@/uiKit";
import { FileRow } from "../FileRow/FileRow";
import styles from "./ContentBlock.module.css";

interface BlockFile {
  name?: string;
  /** Shows the kind; that of a document when it is missing. */
  icon?: string;
  onPress: () => void;
}

interface Props {
  title?: string;
  /** A text as the enterprise has laid it out. */
  html?: string;
  files?: readonly BlockFile[];
}

/** A part of a page about one thing: a text or some files, below their title where there is one, and nothing where there are none. */
export function ContentBlock({ title, html, files }: Props) {
  if (!html && !files?.length) return null;
  return (
    <section className={styles.block}>
      {title && <h2>{title}</h2>}
      {html && <WebView data={{ content: html }} scrollEnabled={false} />}
      {files?.map(({ icon = image.icon.pdf, ...file }, index) => (
        <FileRow key={index} icon={icon} {...file} />
      ))}
    </section>
  );
}
