/*
 * Shows a file as a row with an icon and a name, and hands it to `openFile` when pressed.
 */
import { FileRow } from "@/cards/FileRow/FileRow";
import { enumType } from "@/common/enumType";
import { image } from "@/common/image";
import type { ProductFile } from "@/net/records/ProductSection";
import { openFile } from "@/screen/openFile";
import type { ModuleProps } from "./ModuleProps";

interface Props extends Pick<ModuleProps, "screen"> {
  file: ProductFile;
  canShare: boolean;
}

const { pdf, video, audio } = enumType.fileType;
/**
 * Types not listed here, such as text and pictures, get the PDF icon.
 */
const icons: Readonly<Record<number, string>> = { [video]: image.icon.video, [audio]: image.icon.audio };

/** The row of a file, which opens in the viewer for its type. */
export function FileItem({ file, canShare, screen }: Props) {
  const { fileType, name, fileName, url, snapFile } = file;
  const title = fileName || name;
  // The row prefers `fileName`, but a viewer other than the one for PDF gets `name` as its title.
  const open = () =>
    openFile({ fileType, uri: url, title: fileType === pdf ? title : name, avatar: snapFile, showShare: canShare }, screen);
  return <FileRow icon={icons[fileType] ?? image.icon.pdf} name={title} onPress={open} />;
}
