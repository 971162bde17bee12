import { screenName, type ScreenName } from "@/common/screenName";
import type { ModuleCode } from "@/net/records/LayoutModel";

/** The separate screen of each module. */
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

/** Returns the module that the screen with this name shows. */
export const moduleCodeOf = (screen?: ScreenName): ModuleCode | undefined =>
  Object.keys(moduleScreens)
    .filter(isModuleCode)
    .find((code) => moduleScreens[code] === screen);
