import { recommendedServices } from "@/cards/RelatedProduct/recommendedServices";
import type { RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { api } from "@/common";
import { listOf } from "@/common/listOf";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";

export interface LoadedActivity {
  activity: Activity;
  /** What is recommended below it. */
  services: RelatedServices;
}

const RELEASED = 1;

export const isReleased = ({ releaseStatus }: Activity): boolean => releaseStatus === RELEASED;

/** The page appears as a whole, also without its services where these can't be had. */
export async function loadActivity(no: string): Promise<ApiResult<LoadedActivity>> {
  const { success, data: activity, msg } = await api.getActivityDetailNew({ no });
  if (!success || !activity) return { success: false, msg };
  return { success, data: { activity, services: isReleased(activity) ? await servicesOf(activity) : {} } };
}

async function servicesOf({ relatedProduct }: Activity): Promise<RelatedServices> {
  const searchList = listOf(relatedProduct).map(({ id: prdId, firstProperty }) => ({ firstProperty, prdId }));
  if (searchList.length === 0) return {};
  const { success, data } = await api.relatedProductList({ searchList });
  return success && data ? recommendedServices(data) : {};
}
