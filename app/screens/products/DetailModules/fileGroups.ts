import type { ApiResult } from "@/net/call";
import type { ProductFile, ProductFileGroup } from "@/net/records/ProductSection";
import type { DetailModuleProps } from "./DetailModuleProps";
import { loadModuleContent } from "./loadModuleContent";

export interface FileGroup {
  title?: string;
  files: ProductFile[];
  /** The adviser may pass the documents on. */
  canShare: boolean;
}

/** The files of the modules "train" and "attach", which name them differently. A group without any is left out. */
export async function loadFileGroups(module: DetailModuleProps): Promise<ApiResult<FileGroup[]>> {
  const { data, ...reply } = await loadModuleContent<ProductFileGroup>(module);
  const groups = (data ?? []).map(({ typeName, fileList, attachments, advisorShareConfig }) => ({
    title: typeName,
    files: fileList ?? attachments ?? [],
    canShare: Boolean(advisorShareConfig),
  }));
  return { ...reply, data: groups.filter(({ files }) => files.length > 0) };
}
