import { enumType, listOf } from "@/common";
import { api } from "@/net/api";
import type { Id } from "@/net/records/Id";
import type { LayoutField } from "@/net/records/LayoutField";
import type { LayoutModel } from "@/net/records/LayoutModel";
import { services } from "@/store";

const { DETAIL_PAGE_ABSTRACT_FIELD, DETAIL_PAGE_OPERATE_AREA, DETAIL_PAGE_DETAIL_AREA } = enumType.schemeObjectKey;

const SHOWN = 1;

/** What the enterprise has chosen for the pages of one template. An area whose layout can't be had has nothing. */
export interface DetailLayout {
  /** Of the summary; missing when they can't be had. */
  fields?: SummaryField[];
  /** Buttons above the tabs. */
  operations: LayoutModel[];
  tabs: LayoutModel[];
}

/** As the server wants them back when it is asked for the values. */
export type SummaryField = Omit<LayoutField, "hide">;

export async function fetchDetailLayout(templateId: Id): Promise<DetailLayout> {
  const [fields, operations, tabs] = await Promise.all([
    fetchAbstractLayoutFields(templateId),
    fetchModels(DETAIL_PAGE_OPERATE_AREA, templateId),
    fetchModels(DETAIL_PAGE_DETAIL_AREA, templateId),
  ]);
  return { fields, operations, tabs };
}

async function fetchLayoutId(code: string): Promise<Id | undefined> {
  const { success, data } = await services.npdc.getLayoutByCode(code);
  return success ? data?.layoutId : undefined;
}

async function fetchAbstractLayoutFields(templateId: Id): Promise<SummaryField[] | undefined> {
  const layoutId = await fetchLayoutId(DETAIL_PAGE_ABSTRACT_FIELD);
  if (layoutId === undefined) return undefined;
  const { success, data } = await services.npdc.getLayoutUiByTemplateIdAndLayoutId(templateId, layoutId);
  return success ? data?.map(({ objNo, fieldKey, fieldName, fieldCode }) => ({ objNo, fieldKey, fieldName, fieldCode })) : undefined;
}

async function fetchModels(code: string, templateId: Id): Promise<LayoutModel[]> {
  const layoutId = await fetchLayoutId(code);
  if (layoutId === undefined) return [];
  const { success, data } = await api.getLayoutConfig({ templateId, layoutId });
  const shown = (success ? listOf(data) : []).filter(({ status }) => status === SHOWN);
  return shown.toSorted((one, other) => (one.ordinal ?? 0) - (other.ordinal ?? 0));
}
