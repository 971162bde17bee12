import { enumType } from "@/common/enumType";
import type { FileRecord } from "@/net/records/FileRecord";
import type { RequestContext } from "../../platform/RequestContext";
import { pictureOf } from "../../seed/pictureOf";
import type { Product } from "../../seed/products";

const { img, pdf, video, audio } = enumType.fileType;

/** Returns a product's documents and recordings, one of each kind. */
export function productFiles({ outId, name }: Product, { origins: { pagesOrigin } }: RequestContext): Required<FileRecord>[] {
  const snapFile = pagesOrigin + pictureOf("cover", name);
  const file = (fileName: string, fileType: number, path: string) => ({
    fileName,
    fileType,
    fileUrl: pagesOrigin + path,
    snapFile,
    advisorShareConfig: 1,
  });
  return [
    file("产品说明书", pdf, `/media/product/${outId}.pdf`),
    file("一图读懂", img, pictureOf("poster", name)),
    file("基金经理解读市场", video, "/media/market-review.mp4"),
    file("晨会录音", audio, "/media/morning-broadcast.mp3"),
  ];
}

/** Returns the only announcement, whose file is the product's brochure. */
export const announcementsOf = (product: Product, request: RequestContext): Required<FileRecord>[] =>
  productFiles(product, request)
    .filter(({ fileType }) => fileType === pdf)
    .map((file) => ({ ...file, fileName: `${product.name}成立公告` }));
