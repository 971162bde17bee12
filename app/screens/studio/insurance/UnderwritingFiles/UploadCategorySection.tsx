/*
 * Draws a category's title as a button that shows or hides its picture tiles. It keeps only the
 * open state itself. Tiles come from the parent, and taps on them go back to it by position.
 */
import { useState } from "react";
import { image } from "@/common";
import type { AttachmentTile } from "@/components/AttachmentTiles/AttachmentTiles";
import { BaseTouchable } from "@/components/baseControls";
import { AttachmentTiles } from "@/uiKit";
import styles from "./UploadCategorySection.module.css";

interface Props {
  title: string;
  tiles: readonly AttachmentTile[];
  startsOpen: boolean;
  onSelectPic?: () => void;
  onBrowserPic: (position: number) => void;
  onDeletePic: (position: number) => void;
}

/** The files of one category, below a title that shows and hides them. */
export function UploadCategorySection({ title, tiles, startsOpen, onSelectPic, onBrowserPic, onDeletePic }: Props) {
  // `startsOpen` counts only on mounting. A later change of it has no effect unless the parent
  // also changes the `key`, which mounts the section anew.
  const [isOpen, setIsOpen] = useState(startsOpen);
  const { uploadOpen, uploadClose } = image.studio.appoint;
  return (
    <section className={styles.section}>
      <BaseTouchable isRow className={styles.head} aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {title}
        <img src={isOpen ? uploadOpen : uploadClose} alt="" />
      </BaseTouchable>
      {isOpen && <AttachmentTiles tiles={tiles} onPress={onBrowserPic} onRemove={onDeletePic} onAdd={onSelectPic} />}
    </section>
  );
}
