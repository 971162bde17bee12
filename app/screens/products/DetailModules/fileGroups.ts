import { asArray } from "@/common/asArray";
import type { ApiResult } from "@/net/call";
import type { ProductFile, ProductFileGroup } from "@/net/records/ProductSection";
import type { DetailModuleProps } from "./DetailModuleProps";
import { loadModuleContent } from "./loadModuleContent";

export interface FileGroup {
  title?: string;
  files: ProductFile[];
  /** True if the adviser may share the documents. */
  canShare: boolean;
}

/** Loads the files of the module "train" or "attach", whose records have different fields. Leaves out groups without files. */
export async function loadFileGroups(module: DetailModuleProps): Promise<ApiResult<FileGroup[]>> {
  const { data, ...reply } = await loadModuleContent<ProductFileGroup>(module);
  const groups = (data ?? []).map(({ typeName, fileList, attachments, advisorShareConfig }) => ({
    title: typeName,
    files: asArray(fileList ?? attachments),
    canShare: Boolean(advisorShareConfig),
  }));
  return { ...reply, data: groups.filter(({ files }) => files.length > 0) };
}
