import { enumType, asArray } from "@/common";
import { layoutfieldsParse, type LayoutSlots } from "@/common/productItemModel/layoutfieldsParse";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { LayoutModel } from "@/net/records/LayoutModel";
import { dependsOn } from "@/net/sourceCalls";
import { services } from "@/store";

const { DETAIL_PAGE_ABSTRACT_FIELD, DETAIL_PAGE_OPERATE_AREA, DETAIL_PAGE_DETAIL_AREA } = enumType.schemeObjectKey;

const SHOWN = 1;

export interface ConfiguredProductRef {
  no: string;
  templateId: Id;
}

/** Loads the values of the summary, by the slots that the enterprise's layout assigns to them. */
export async function loadSummary({ no, templateId }: ConfiguredProductRef): Promise<ApiResult<LayoutSlots>> {
  dependsOn("getAppProductDetail");
  const { data: layout, ...layoutReply } = await services.npdc.getLayoutByCode(DETAIL_PAGE_ABSTRACT_FIELD);
  if (!layout) return layoutReply;
  const { data, ...fieldsReply } = await services.npdc.getLayoutUiByTemplateIdAndLayoutId(templateId, layout.layoutId);
  if (!data) return fieldsReply;
  const fields = data.map(({ objNo, fieldKey, fieldName, fieldCode }) => ({ objNo, fieldKey, fieldName, fieldCode }));
  const { data: values, ...reply } = await api.getAppProductDetail({ productNo: no, templateId, summaryLayoutFields: fields });
  return { ...reply, data: values && layoutfieldsParse(fields, values) };
}

/** Loads the modules that have a button above the tabs. */
export const loadOperations = (templateId: Id) => loadModels(DETAIL_PAGE_OPERATE_AREA, templateId);

export const loadTabs = (templateId: Id) => loadModels(DETAIL_PAGE_DETAIL_AREA, templateId);

/** Loads the modules that the enterprise shows in an area of the page, in their order. */
async function loadModels(code: string, templateId: Id): Promise<ApiResult<LayoutModel[]>> {
  const { data: layout, ...layoutReply } = await services.npdc.getLayoutByCode(code);
  if (!layout) return layoutReply;
  const { data, ...reply } = await api.getLayoutConfig({ templateId, layoutId: layout.layoutId });
  const shown = asArray(data).filter(({ status }) => status === SHOWN);
  return { ...reply, data: shown.toSorted((one, other) => (one.ordinal ?? 0) - (other.ordinal ?? 0)) };
}
