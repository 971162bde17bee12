import { enumType } from "@/common/enumType";
import type { LayoutField } from "@/net/records/LayoutField";
import type { LayoutModel, ModuleCode } from "@/net/records/LayoutModel";
import type { RequestContext } from "../../platform/RequestContext";
import { pictureOf } from "../../seed/pictureOf";
import { abstractFields, listFields } from "./configuredRecord";

const { CONSULTANT_SERVICE_LIST, DETAIL_PAGE_ABSTRACT_FIELD, DETAIL_PAGE_OPERATE_AREA, DETAIL_PAGE_DETAIL_AREA } = enumType.schemeObjectKey;

/** The id of a layout is its position in this list, counted from 1. */
const codes: readonly string[] = [CONSULTANT_SERVICE_LIST, DETAIL_PAGE_ABSTRACT_FIELD, DETAIL_PAGE_OPERATE_AREA, DETAIL_PAGE_DETAIL_AREA];

export const layoutIdOf = (code: string): number => codes.indexOf(code) + 1;

const fields: Readonly<Record<string, LayoutField[]>> = {
  [CONSULTANT_SERVICE_LIST]: listFields,
  [DETAIL_PAGE_ABSTRACT_FIELD]: abstractFields,
};

export const layoutFields = (layoutId: unknown): LayoutField[] => fields[codes[Number(layoutId) - 1] ?? ""] ?? [];

/** The modules of a product's page and the titles of their tabs, in this order. */
const moduleNames: Record<ModuleCode, string> = {
  receive: "获客素材",
  detail: "项目详情",
  value: "产品净值",
  basic: "基本信息",
  raise: "募集账号",
  train: "产品培训",
  attach: "产品附件",
};

/** The `modelId` of a module is its position in this list, counted from 1. */
export const moduleCodes = Object.keys(moduleNames) as ModuleCode[];

const moduleModels: LayoutModel[] = moduleCodes.map((code, index) => ({
  id: index + 1,
  code,
  modelId: index + 1,
  modelName: moduleNames[code],
  status: 1,
  ordinal: index + 1,
}));

/**
 * Returns the modules in an area of a product's page. The detail area has a tab for each module. The area above it has
 * buttons for some modules.
 */
export function layoutModels(layoutId: unknown, request: RequestContext): LayoutModel[] {
  const code = codes[Number(layoutId) - 1];
  if (code === DETAIL_PAGE_DETAIL_AREA) return moduleModels;
  if (code !== DETAIL_PAGE_OPERATE_AREA) return [];
  const buttons = moduleModels.filter((model) => ["receive", "train", "attach"].includes(model.code));
  return buttons.map((model) => ({ ...model, icon: request.picture(pictureOf("button", model.modelName)) }));
}
