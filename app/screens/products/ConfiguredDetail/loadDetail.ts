import { layoutfieldsParse, type LayoutSlots } from "@/common/productItemModel/layoutfieldsParse";
import { isUnanswered } from "@/net/answerOf";
import { api } from "@/net/api";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import type { Id } from "@/net/records/Id";
import { fetchDetailLayout, type DetailLayout, type SummaryField } from "./detailLayout";

export interface ConfiguredProductRef {
  no: string;
  templateId: Id;
}

/** All that the page of one product stands on. */
export interface Detail extends Pick<DetailLayout, "operations" | "tabs"> {
  product: ConfiguredProductDetail;
  summary: LayoutSlots;
}

const RELEASED = 1;

/** The page's content, the words that stand in its place, or why neither is known. */
type Found = { detail: Detail } | { ending: string } | { failure: string | undefined };

export async function loadDetail(ref: ConfiguredProductRef): Promise<Found> {
  // The same for all products of the template, it needn't wait until this one may be seen.
  const layout = fetchDetailLayout(ref.templateId);
  const visibility = await api.getProductVisibleStatus(ref.no);
  if (isUnanswered(visibility)) return { failure: visibility.msg };
  if (!visibility.success || !visibility.data) return { ending: "内容不可见" };

  const summary = layout.then(({ fields }) => fetchAbstractData(ref, fields));
  const known = await api.getAppProductDetailTogether(ref.no);
  if (isUnanswered(known)) return { failure: known.msg };
  const { success, data: product } = known;
  if (!success || product?.releaseStatus !== RELEASED) return { ending: "产品已失效" };
  const { operations, tabs } = await layout;
  return { detail: { product, operations, tabs, summary: await summary } };
}

/** Without a layout or an answer all slots stay empty. */
async function fetchAbstractData({ no, templateId }: ConfiguredProductRef, fields?: SummaryField[]): Promise<LayoutSlots> {
  if (!fields) return layoutfieldsParse([], {});
  const { success, data } = await api.getAppProductDetail({ productNo: no, templateId, summaryLayoutFields: fields });
  return success && data ? layoutfieldsParse(fields, data) : layoutfieldsParse([], {});
}
