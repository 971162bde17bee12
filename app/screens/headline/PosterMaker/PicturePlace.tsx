import { useEffect, useRef } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Cropping } from "@/native/pictures/Cropping";
import styles from "./PicturePlace.module.css";

export interface PicturePlaceProps {
  /** What the poster shows, once that is settled. */
  picture?: string;
  /** The adviser's own photo, to be moved until its best part shows. */
  photo?: Cropping;
  onAdd: () => void;
  onEnlarge: () => void;
}

/** Where the poster's picture is, is being cropped, or is still to come. */
export function PicturePlace({ picture, photo, onAdd, onEnlarge }: PicturePlaceProps) {
  if (picture)
    return (
      <BaseTouchable className={styles.picture} aria-label="查看大图" onPress={onEnlarge}>
        <img src={picture} alt="" draggable={false} />
      </BaseTouchable>
    );
  if (photo) return <CropFrame photo={photo} />;
  return (
    <BaseTouchable className={styles.add} onPress={onAdd}>
      <img src={image.leads.helper.add} alt="" />
      添加图片
    </BaseTouchable>
  );
}

function CropFrame({ photo }: { photo: Cropping }) {
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => photo.show(frame.current!), [photo]);
  return <figure ref={frame} aria-label="要裁剪的图片" />;
}
