import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ProductSectionContent } from "@/net/records/ProductSection";
import type { DetailModuleProps } from "./DetailModuleProps";

/** Loads the records of a module. Some modules have only one. The type of the records depends on the module and isn't checked. */
export async function loadModuleContent<Content extends ProductSectionContent>(
  { no, moduleTypeId, templateId }: DetailModuleProps,
  page?: { start: number; pageSize: number },
): Promise<ApiResult<Content[]> & { objectNo: string }> {
  const { data, ...reply } = await api.getServiceModule({ no, moduleTypeId, templateId, ...page });
  return { ...reply, data: data?.moduleContent as Content[] | undefined, objectNo: data?.moduleObjNo ?? "" };
}
