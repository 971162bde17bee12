import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { LayoutField } from "@/net/records/LayoutField";
import { setLayout, setLayoutUi, type LayoutRef } from "./slices/npdc";
import { store, type AppThunk } from "./store";

export const fetchLayoutInfoByCode =
  (code: string): AppThunk<Promise<ApiResult<LayoutRef>>> =>
  async (dispatch) => {
    const result = await api.getLayoutIdByCode({ code });
    if (result.success && result.data) dispatch(setLayout({ key: code, data: result.data }));
    return result;
  };

export const fetchLayoutUiByTemplateIdAndLayoutId =
  (templateId: Id, layoutId: Id): AppThunk<Promise<ApiResult<LayoutField[]>>> =>
  async (dispatch) => {
    const { data, ...reply } = await api.getLayoutUi({ templateId, layoutId });
    if (!reply.success || !Array.isArray(data)) return reply;
    dispatch(setLayoutUi({ key: layoutUiKey(templateId, layoutId), data }));
    return { ...reply, data };
  };

/** Lookups that ask the server once; a cached answer looks like the server's. An empty answer isn't cached. */
export const npdcServices = {
  async getLayoutByCode(code: string): Promise<ApiResult<LayoutRef>> {
    const cached = kept(store.getState().npdc.layout, code);
    return cached ? found(cached) : store.dispatch(fetchLayoutInfoByCode(code));
  },

  async getLayoutUiByTemplateIdAndLayoutId(templateId: Id, layoutId: Id): Promise<ApiResult<LayoutField[]>> {
    const cached = kept(store.getState().npdc.layoutUi, layoutUiKey(templateId, layoutId));
    return cached ? found(cached) : store.dispatch(fetchLayoutUiByTemplateIdAndLayoutId(templateId, layoutId));
  },
};

const layoutUiKey = (templateId: Id, layoutId: Id) => `${templateId}-${layoutId}`;

/** The codes come from the server: "constructor" must not find what every record has. */
const kept = <Layout>(layouts: Record<string, Layout>, key: string) => (Object.hasOwn(layouts, key) ? layouts[key] : undefined);

const found = <Layout>(data: Layout): ApiResult<Layout> => ({ success: true, data, msg: "" });
