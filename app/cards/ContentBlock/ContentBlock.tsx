import { image } from "@/common";
import { WebView } from "@/uiKit";
import { FileRow } from "../FileRow/FileRow";
import styles from "./ContentBlock.module.css";

interface BlockFile {
  name?: string;
  /** By default, the icon of a PDF file. */
  icon?: string;
  onPress: () => void;
}

interface Props {
  title?: string;
  /** A text that the enterprise has formatted. */
  html?: string;
  files?: readonly BlockFile[];
}

/** A section of a page with a text, files or both. Draws nothing if there is neither. */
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
