/*
 * Gathers the store, its types, and the tab, category and layout actions for import from one
 * place. The entries of `actions` still have to be dispatched, whereas the functions in `services`
 * dispatch by themselves.
 */
import { fetchLayoutInfoByCode, fetchLayoutUiByTemplateIdAndLayoutId, npdcServices } from "./npdcActions";
import { fetchCateGoryList } from "./serviceActions";
import { setLayout, setLayoutUi } from "./slices/npdc";
import { setCategoryList } from "./slices/service";
import { loadTabModalAction, switchTabAction } from "./slices/tabbar";

export { store, type AppStore, type AppThunk, type StoreState } from "./store";

export const actions = {
  switchTabAction,
  loadTabModalAction,
  setCategoryList,
  fetchCateGoryList,
  setLayout,
  fetchLayoutInfoByCode,
  setLayoutUi,
  fetchLayoutUiByTemplateIdAndLayoutId,
};

export const services = { npdc: npdcServices };
