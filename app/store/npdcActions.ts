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

/** Each layout is loaded once. Later calls return the stored one in the form of a reply. Replies without data aren't stored. */
export const npdcServices = {
  async getLayoutByCode(code: string): Promise<ApiResult<LayoutRef>> {
    const cached = findCached(store.getState().npdc.layout, code);
    return cached ? toReply(cached) : store.dispatch(fetchLayoutInfoByCode(code));
  },

  async getLayoutUiByTemplateIdAndLayoutId(templateId: Id, layoutId: Id): Promise<ApiResult<LayoutField[]>> {
    const cached = findCached(store.getState().npdc.layoutUi, layoutUiKey(templateId, layoutId));
    return cached ? toReply(cached) : store.dispatch(fetchLayoutUiByTemplateIdAndLayoutId(templateId, layoutId));
  },
};

const layoutUiKey = (templateId: Id, layoutId: Id) => `${templateId}-${layoutId}`;

/** Checks the object's own keys only, because the server may send a code such as "constructor", which every object inherits. */
const findCached = <Layout>(layouts: Record<string, Layout>, key: string) => (Object.hasOwn(layouts, key) ? layouts[key] : undefined);

const toReply = <Layout>(data: Layout): ApiResult<Layout> => ({ success: true, data, msg: "" });
