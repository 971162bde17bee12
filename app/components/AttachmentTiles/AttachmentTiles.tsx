import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image } from "../Image/Image";
import styles from "./AttachmentTiles.module.css";

export interface AttachmentTile {
  uri: string;
  /** A small copy, shown in its place. */
  small?: string;
  /** Missing once it has arrived, or before it is to be sent. */
  upload?: "running" | "failed";
}

interface Props {
  tiles: readonly AttachmentTile[];
  /** Without it they only show. */
  onPress?: (index: number) => void;
  /** Without it the pictures stay as they are. */
  onRemove?: (index: number) => void;
  /** Without it there can't be more. */
  onAdd?: () => void;
}

const uploadTexts = { running: "上传中", failed: "上传失败\n点击重试" };

/** Pictures that belong to a form or a record, four to a row. */
export const AttachmentTiles = ({ tiles, onPress, onRemove, onAdd }: Props) => (
  <div className={styles.tiles}>
    {tiles.map(({ uri, small = uri, upload }, index) => (
      <div key={uri}>
        <BaseTouchable className={styles.picture} disabled={!onPress} aria-label={`图片${index + 1}`} onPress={() => onPress?.(index)}>
          <Image source={{ uri: small }} />
          {upload && <span data-upload={upload}>{uploadTexts[upload]}</span>}
        </BaseTouchable>
        {onRemove && (
          <BaseTouchable className={styles.remove} aria-label={`删除图片${index + 1}`} onPress={() => onRemove(index)}>
            <i />
          </BaseTouchable>
        )}
      </div>
    ))}
    {onAdd && (
      <BaseTouchable className={styles.add} aria-label="添加图片" onPress={onAdd}>
        <img src={image.studio.appoint.photoAdd} alt="" />
      </BaseTouchable>
    )}
  </div>
);
