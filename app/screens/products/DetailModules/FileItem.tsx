import { enumType } from "@/common/enumType";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import type { ProductFile } from "@/net/records/ProductSection";
import { openFile } from "@/screen/openFile";
import type { ModuleProps } from "./ModuleProps";
import styles from "./FileItem.module.css";

interface Props extends Pick<ModuleProps, "screen"> {
  file: ProductFile;
  canShare: boolean;
}

const { pdf, video, audio } = enumType.fileType;
const icons: Readonly<Record<number, string>> = { [video]: image.icon.video, [audio]: image.icon.audio };

/** A file of the product, which opens in the viewer of its kind. */
export function FileItem({ file, canShare, screen }: Props) {
  const { fileType, name, fileName, url, snapFile } = file;
  const title = fileName || name;
  const open = () =>
    openFile({ fileType, uri: url, title: fileType === pdf ? title : name, avatar: snapFile, showShare: canShare }, screen);
  return (
    <BaseTouchable isRow className={styles.file} onPress={open}>
      <img src={icons[fileType] ?? image.icon.pdf} alt="" />
      <span>{title || "-"}</span>
    </BaseTouchable>
  );
}
