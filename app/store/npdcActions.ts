import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { setLayout, setLayoutUi } from "./slices/npdc";
import { store, type AppThunk } from "./store";

export const fetchLayoutInfoByCode =
  (code: string): AppThunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const result = await api.getLayoutIdByCode({ code });
    if (result.success) dispatch(setLayout({ key: code, data: result.data }));
    return result;
  };

export const fetchLayoutUiByTemplateIdAndLayoutId =
  (templateId: string, layoutId: string): AppThunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const result = await api.getLayoutUi({ templateId, layoutId });
    if (result.success) dispatch(setLayoutUi({ key: layoutUiKey(templateId, layoutId), data: result.data }));
    return result;
  };

/** Lookups that ask the server once; a cached answer looks like the server's. An empty one is asked for again. */
export const npdcServices = {
  async getLayoutByCode(code: string): Promise<ApiResult> {
    const cached = kept(store.getState().npdc.layout, code);
    return cached ? found(cached) : store.dispatch(fetchLayoutInfoByCode(code));
  },

  async getLayoutUiByTemplateIdAndLayoutId(templateId: string, layoutId: string): Promise<ApiResult> {
    const cached = kept(store.getState().npdc.layoutUi, layoutUiKey(templateId, layoutId));
    return cached ? found(cached) : store.dispatch(fetchLayoutUiByTemplateIdAndLayoutId(templateId, layoutId));
  },
};

const layoutUiKey = (templateId: string, layoutId: string) => `${templateId}-${layoutId}`;

/** The codes come from the server: "constructor" must not find what every record has. */
const kept = (layouts: Record<string, unknown>, key: string) => (Object.hasOwn(layouts, key) ? layouts[key] : undefined);

const found = (data: unknown): ApiResult => ({ success: true, data, msg: "" });
