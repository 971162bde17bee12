import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ProductSectionContent } from "@/net/records/ProductSection";
import type { DetailModuleProps } from "./DetailModuleProps";

/** What a module shows, as a list; a module that shows one record has it first. Only the module knows of what kind they are. */
export async function loadModuleContent<Content extends ProductSectionContent>(
  { no, moduleTypeId, templateId }: DetailModuleProps,
  page?: { start: number; pageSize: number },
): Promise<ApiResult<Content[]> & { objectNo: string }> {
  const { data, ...reply } = await api.getServiceModule({ no, moduleTypeId, templateId, ...page });
  return { ...reply, data: data?.moduleContent as Content[] | undefined, objectNo: data?.moduleObjNo ?? "" };
}
