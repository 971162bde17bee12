/*
 * Renders one pressable row for an attached file, with the picture itself as thumbnail if its
 * address ends like a picture's, or else the PDF icon.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import { isPicture } from "./isPicture";
import styles from "./DisclosureDetail.module.css";

interface Props {
  name?: string;
  url: string;
  onPress: () => void;
}

/**
 * `||` also turns an empty name into "-", so the row keeps a visible label.
 */
export const AttachmentRow = ({ name, url, onPress }: Props) => (
  <BaseTouchable isRow className={styles.file} onPress={onPress}>
    <Image source={isPicture(url) ? { uri: url } : image.studio.appoint.fileTypePDF} className={styles.thumbnail} />
    <span data-lines={1}>{name || "-"}</span>
  </BaseTouchable>
);
