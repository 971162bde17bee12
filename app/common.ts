/**
 * Everything that most screens need, in one import. Modules that need little of it import the single files instead, so
 * that their tests start quickly.
 */
import { objectUtils } from "./common/objectUtils";

export { areaJson } from "./common/areaJson";
export { bannerModel } from "./common/bannerModel";
export { callOnceInInterval } from "./common/callOnceInInterval";
export { collegeItemModel } from "./common/collegeItemModel";
export { compact } from "./common/compact";
export { DateX, isDateX } from "./common/DateX";
export { deviceModule } from "./common/deviceModule";
export * from "./common/displayText";
export { enumType } from "./common/enumType";
export { device } from "./common/device";
export { changeEnvDomain, env, isInreviewEnv, postV2Api } from "./common/env";
export { filterEntry } from "./common/filterEntry";
export { global } from "./common/global";
export { globalFont } from "./common/globalFont";
export { GlobalNotification } from "./common/GlobalNotification";
export { gradientColors } from "./common/gradientColors";
export { image } from "./common/image";
export { layout } from "./common/layout";
export { asArray } from "./common/asArray";
export { md5Utils } from "./common/md5Utils";
export { objectUtils } from "./common/objectUtils";
export { oss } from "./common/oss";
export { productItemModel } from "./common/productItemModel";
export { screenName } from "./common/screenName";
export { screenUtil } from "./common/screenUtil";
export { style } from "./common/style";
export { tabModel } from "./common/tabModel";
export { theme } from "./common/theme";
export { THEME_LIGHT } from "./common/themeLight";
export { track } from "./common/track";
export * from "./common/outsideValues";
export { ShareUtil } from "./native/sharing/ShareUtil";
export { growingIo } from "./navigation/pageTracking";
export { api } from "./net/api";
export { assistant } from "./net/assistant";
export { downloadCourse, downloadMedia, getCachedCourse, removeCourse, removeMedia, status } from "./storage/downloads/downloadManager";
export { DownloadQueue } from "./storage/downloads/DownloadQueue";
export { entStorage } from "./storage/entStorage";
export { HistoryCourse } from "./storage/database/HistoryCourse";
export { imInfoStorage } from "./storage/imInfoStorage";
export { OfflineCourse } from "./storage/downloads/OfflineCourse";
export { OfflineCourseMedia } from "./storage/downloads/OfflineCourseMedia";
export { storage } from "./storage/storage";
export { userStorage } from "./storage/userStorage";
export { refreshAppsConfig } from "./store/refreshAppsConfig";

/**
 * These two need the separate import at the top, because `export { objectUtils } from` creates no
 * name that this module could use itself. Unlike the re-exports, which are live bindings, this
 * line reads the object once, while the module loads. `objectUtils` must therefore be ready by
 * then: if its module came to import this one, even indirectly, this line could run too early and
 * throw. Callers use both functions without the object in front, so neither may depend on `this`.
 */
export const { isEmpty, replace } = objectUtils;
