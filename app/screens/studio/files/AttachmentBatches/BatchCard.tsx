/*
 * Draws one upload as a card: uploader and time on top, then a row for each file that isn't a
 * picture, then the pictures as tiles and finally the remark. The card changes nothing itself and
 * reports presses through its callbacks. `modify` and `visible` act independently, so an upload
 * can offer its actions while its files stay closed.
 */
import { convertDate, enumType, image, asArray } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { AttachmentBatch } from "@/net/records/AttachmentBatch";
import type { FileRecord } from "@/net/records/FileRecord";
import { AttachmentTiles } from "@/uiKit";
import styles from "./BatchCard.module.css";

interface Props {
  batch: AttachmentBatch;
  /** Opens the actions for the whole upload. */
  onMore: () => void;
  onOpen: (file: FileRecord) => void;
  onBrowse: (pictures: string[], index: number) => void;
}

const { img, video, audio } = enumType.fileType;
const { fileTypePDF, fileTypeVideo, fileTypeMP3 } = image.studio.appoint;
/**
 * Only video and audio have their own icon. Other types, and files without a type (looked up as
 * -1), fall back to the PDF icon.
 */
const icons: Readonly<Record<number, string>> = { [video]: fileTypeVideo, [audio]: fileTypeMP3 };

/** Shows files that were uploaded together. They can be opened only if `visible` is 1. */
export function BatchCard({ batch, onMore, onOpen, onBrowse }: Props) {
  const { uploader, uploadType, createTime, modify, visible, memo, attachments } = batch;
  const files = asArray(attachments);
  // `onBrowse` receives this list with an index into it, so both must come from the same filtered
  // array.
  const pictures = files.filter(({ fileType }) => fileType === img).map(({ fileUrl }) => fileUrl);
  // A file without a `fileType` lands here, so it still gets a row.
  const others = files.filter(({ fileType }) => fileType !== img);
  // A missing `visible` also counts as closed. Rows are then disabled, and the tiles get no press
  // handler.
  const canOpen = visible === 1;
  return (
    <article className={styles.batch}>
      <header>
        <p>
          <strong>{uploader || "-"}</strong> | {uploadType || "-"}
        </p>
        <small>{convertDate(createTime, "yyyymmddhhmmss") ?? "-"}上传</small>
        {modify === 1 && (
          <BaseTouchable className={styles.more} aria-label="更多操作" onPress={onMore}>
            <img src={image.college.more} alt="" />
          </BaseTouchable>
        )}
      </header>
      {others.map((file, index) => (
        <BaseTouchable key={index} isRow className={styles.file} disabled={!canOpen} onPress={() => onOpen(file)}>
          <img src={icons[file.fileType ?? -1] ?? fileTypePDF} alt="" />
          <span data-lines={1}>{file.fileName || "-"}</span>
        </BaseTouchable>
      ))}
      {pictures.length > 0 && (
        <AttachmentTiles tiles={pictures.map((uri) => ({ uri }))} onPress={canOpen ? (index) => onBrowse(pictures, index) : undefined} />
      )}
      {memo && (
        <p className={styles.memo}>
          <b>备注</b>
          {memo}
        </p>
      )}
    </article>
  );
}
