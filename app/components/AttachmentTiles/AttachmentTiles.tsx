import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image } from "../Image/Image";
import styles from "./AttachmentTiles.module.css";

export interface AttachmentTile {
  uri: string;
  /** The address of a thumbnail, shown instead of `uri`. */
  small?: string;
  /** Missing before the upload starts and after it has succeeded. */
  upload?: "running" | "failed";
}

interface Props {
  tiles: readonly AttachmentTile[];
  onPress?: (index: number) => void;
  onRemove?: (index: number) => void;
  onAdd?: () => void;
}

const uploadTexts = { running: "上传中", failed: "上传失败\n点击重试" };

/**
 * The pictures of a form or a record, four in a row. The buttons to remove and add pictures only show if `onRemove` and
 * `onAdd` are set.
 */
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
