import { screenName, type ScreenName } from "@/common/screenName";
import type { ModuleCode } from "@/net/records/LayoutModel";

/** The screen that shows a module alone, by the `code` that the layout gives the module. */
export const moduleScreens = {
  train: screenName.SERVICE_DETAIL_PRODUCTTRAIN,
  receive: screenName.SERVICE_DETAIL_MATERIAL,
  attach: screenName.SERVICE_DETAIL_PRODUCTATTACHMENT,
  basic: screenName.SERVICE_DETAIL_BASICINFORMATION,
  detail: screenName.SERVICE_DETAIL_DETAIL,
  raise: screenName.SERVICE_DETAIL_RAISEACCOUNT,
  value: screenName.SERVICE_DETAIL_VALUE,
} as const satisfies Record<ModuleCode, ScreenName>;

export const isModuleCode = (code: string): code is ModuleCode => Object.hasOwn(moduleScreens, code);

/** Which module a screen shows that was opened under this name. */
export const moduleCodeOf = (screen?: ScreenName): ModuleCode | undefined =>
  Object.keys(moduleScreens)
    .filter(isModuleCode)
    .find((code) => moduleScreens[code] === screen);
