import { buildConfig } from "@/common/buildConfig";
import { global } from "@/common/global";
import { asString } from "@/common/outsideValues";
import { api } from "@/net/api";
import type { ProductCategory } from "@/net/records/ProductCategory";
import { userStorage } from "@/storage/userStorage";
import { onEnterpriseSettingsChange } from "./enterpriseSettingsChange";
import { listedCategories } from "./listedCategories";
import { setCategoryList, type ServiceCategory } from "./slices/service";
import type { AppThunk } from "./store";

const { pictures, moduleSchema } = buildConfig;

const bank: ServiceCategory = { name: "银行理财", icon: pictures.bankCategory, action: "action://bank/detail" };

const partnerInsurance: ServiceCategory = {
  name: "精品保险",
  icon: pictures.insuranceCategory,
  action: moduleSchema.fernoIns.openMode ? "wmpins://pages/loading/index?entId&outId&token&enterSource=1" : "action://ferno/home",
};

/** The number of categories for which the grid has room. */
const MAX_CATEGORIES = 8;

interface CategoryParams {
  /** The prefix of all icon paths. */
  assets: string;
  token?: string;
}

let stopUpdating = () => {};
// Otherwise, changed settings would store these categories again for the next adviser, whose enterprise may be another.
userStorage.onSignOut(() => stopUpdating());

/**
 * Loads the visible categories into the store, the enterprise's own first. Returns the call's reply, even if it has
 * failed.
 */
export const fetchCateGoryList =
  (params: CategoryParams): AppThunk<ReturnType<typeof api.categoryList>> =>
  async (dispatch) => {
    const result = await api.categoryList(params);
    const list = result.success ? result.data?.list : undefined;
    if (list) {
      const update = () => dispatch(setCategoryList(toServiceCategories(list, params.assets)));
      update();
      stopUpdating();
      // The categories that the app adds may be switched on later.
      stopUpdating = onEnterpriseSettingsChange(update);
    }
    return result;
  };

function toServiceCategories(list: readonly ProductCategory[], assets: string): ServiceCategory[] {
  const { isSupportBank, isSupportFerno } = global.appUserConfig;
  const added = [...(isSupportBank ? [bank] : []), ...(isSupportFerno ? [partnerInsurance] : [])];
  const own = listedCategories(list).slice(0, MAX_CATEGORIES - added.length);
  return [...own.map((category) => ({ ...category, icon: iconAddress(assets, category.icon) })), ...added];
}

/** Returns the address of the icon's largest version, whose name ends in "@3x", such as "fund@3x.png". */
function iconAddress(assets: string, icon: string | undefined): string {
  const path = asString(icon);
  return path ? assets + path.replace(/(\.[^./]*)?$/, "@3x$1") : "";
}
