import { asString } from "@/common/asString";
import { buildConfig } from "@/common/buildConfig";
import { global } from "@/common/global";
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

/** The grid has eight places. */
const PLACES = 8;

interface CategoryParams {
  /** What is put in front of every icon path. */
  assets: string;
  token?: string;
}

let stopArranging = () => {};
// The next adviser may belong to another enterprise.
userStorage.onSignOut(() => stopArranging());

/** Loads the visible categories, the enterprise's own first; answers the call's result whatever it held. */
export const fetchCateGoryList =
  (params: CategoryParams): AppThunk<ReturnType<typeof api.categoryList>> =>
  async (dispatch) => {
    const result = await api.categoryList(params);
    const list = result.success ? result.data?.list : undefined;
    if (list) {
      const arrange = () => dispatch(setCategoryList(arranged(list, params.assets)));
      arrange();
      stopArranging();
      // What the app adds may be switched on later.
      stopArranging = onEnterpriseSettingsChange(arrange);
    }
    return result;
  };

function arranged(list: readonly ProductCategory[], assets: string): ServiceCategory[] {
  const { isSupportBank, isSupportFerno } = global.appUserConfig;
  const added = [...(isSupportBank ? [bank] : []), ...(isSupportFerno ? [partnerInsurance] : [])];
  const own = listedCategories(list).slice(0, PLACES - added.length);
  return [...own.map((category) => ({ ...category, icon: iconAddress(assets, category.icon) })), ...added];
}

/** The pictures lie there in three sizes; phones take the largest, named "…@3x.png". */
function iconAddress(assets: string, icon: string | undefined): string {
  const path = asString(icon);
  return path ? assets + path.replace(/(\.[^./]*)?$/, "@3x$1") : "";
}
