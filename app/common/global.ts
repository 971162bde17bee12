import { delay } from "./delay";
import type { ScreenName } from "./screenName";

/** Keys of data stored on the phone. They must not change, because the stored data would no longer be found. */
const storageKeys = {
  STORAGE_GLOBAL_CONTEXT: "kro.global.context",
  STORAGE_GLOBAL_IM_CONTEXT: "kro.global.im.context",
  STORAGE_GLOBAL_ENTERPRISE_INFO: "kro.global.enterprise.info",
  STORAGE_GLOBAL_PLEXA_ENTERPRISE: "plexa.global.enterprise.list",
  STORAGE_GLOBAL_SYSTEM_VERSION: "kro.global.sysversion",
  STORAGE_GLOBAL_MICRO_MARKETING: "kro.global.micromarketing",
  STORAGE_GLOBAL_APPS_CONFIG: "kro.global.apps.config",
  /** The app's version is added to this key, so that a new version loads the page description again. */
  STORAGE_GLOBAL_BUILD_CONFIG_JSON: "kro.global.build.config.json",
  STORAGE_GLOBAL_SPLASH: "kro.global.splash",
  USER_PRIVACY_POLICY: "kro.user.privacy.policy",
  WATER_MARK_DENSITY: "kro.global.watermark_density",
  WATER_MARK_FONT_SIZE: "kro.global.watermark_font_size",
  STORAGE_GLOBAL_URI: "kro.global.uri",
  STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION: "kro.global.enterprise.introduction",
  STORAGE_GLOBAL_TODAYNEW_ADD: "kro.global.today.new.add",
  STORAGE_GLOBAL_TEAM_CURRENT_DEPT: "kro.global.team.current.dept",
  STORAGE_GLOBAL_NEW_CLUE: "kro.global.newclue",
  STORAGE_GLOBAL_RANK_ACHIEVEMENT: "kro.global.market.talent.achievement",
  STORAGE_GLOBAL_RANK_NEWS: "kro.global.market.talent.news",
  STORAGE_GLOBAL_IS_SHARE_INFO: "kro.global.isshareinfo",
  STORAGE_GLOBAL_IS_SHARE_POSTER: "kro.global.isshareposter",
  STORAGE_GLOBAL_IS_SHARE_WX_CIRCLE_HELPER: "kro.global.issharewxcirclehelper",
  STORAGE_GLOBAL_OPEN_SHARE_RECORDS: "kro.global.open.share.records",
  STORAGE_GLOBAL_DOWNLOAD_IMAGE: "kro.global.download.image",
} as const;

const fixedValues = {
  TIME_OUT_MS: 15000,
  NTB_SERVER_ERROR: "服务器异常",
  /** The beginning of the address of every article by a WeChat official account. */
  VALID_WECHAT_URI_PREFIX: "https://mp.weixin.qq.com/",
  UPDATE_CARD_SUCCESS_NOTIFICATION: "UpdateCardSuccess",
  CHANGE_CARD_STYLE_NOTIFICATION: "ChangeCardStyle",
} as const;

/**
 * The enterprise's feature flags: those in the reply to `getConfig`, and the seven from `showInsHongkong` to `isSupportBank`, which
 * `refreshAppsConfig` adds from other replies.
 */
export interface AppUserConfig {
  showIns?: unknown;
  showInsHongkong?: boolean;
  showInsPolicy?: boolean;
  showSmallGift?: boolean;
  showIm?: boolean;
  isSubmissionState?: boolean;
  isSupportFerno?: boolean;
  isSupportBank?: boolean;
  [key: string]: unknown;
}

/**
 * Settings that many screens share and that change while the app runs. An assignment doesn't redraw the open screens. For the
 * enterprise's settings, `changeEnterpriseSettings` does that.
 */
interface SharedSettings {
  /** The current size of the app's frame, which leaves out the area of a notch. */
  screenInfo: { readonly height?: number; readonly width?: number; readonly hasNotchBar?: boolean };
  /** A value of `systemType`. */
  appSystemVersion: number;
  appUserConfig: AppUserConfig;
  applyMicroMarketing: boolean;
  /** The screen that came into view last. */
  currentVisibleName: ScreenName | undefined;
  IMFloatPosition: { left?: number; top?: number };
}

const sharedSettings: SharedSettings = {
  screenInfo: {},
  appSystemVersion: 1,
  appUserConfig: {},
  applyMicroMarketing: false,
  currentVisibleName: undefined,
  IMFloatPosition: {},
};

export const global = { ...storageKeys, ...fixedValues, ...sharedSettings, delay };
