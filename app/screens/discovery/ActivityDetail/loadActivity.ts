import { recommendedServices } from "@/cards/RelatedProduct/recommendedServices";
import type { RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { api, env, listOf } from "@/common";
import { askForMiniProgram } from "@/components/Share/miniProgramPage";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";

export interface LoadedActivity {
  activity: Activity;
  /** What is recommended below it. */
  services: RelatedServices;
  /** Friends are sent a card of the enterprise's mini-program in place of a link. */
  hasMiniProgram: boolean;
}

const RELEASED = 1;

export const isReleased = ({ releaseStatus }: Activity): boolean => releaseStatus === RELEASED;

/** The page appears as a whole, also without its services where these can't be had. */
export async function loadActivity(no: string): Promise<ApiResult<LoadedActivity>> {
  const [miniProgram, { success, data: activity, msg }] = await Promise.all([askForMiniProgram(), api.getActivityDetailNew({ no })]);
  if (!success || !activity) return { success, msg };
  if (!miniProgram.success) return { success: false, msg: miniProgram.msg };
  const services = isReleased(activity) ? await servicesOf(activity) : {};
  return { success, data: { activity, services, hasMiniProgram: env.isPlexa || miniProgram.data === true } };
}

async function servicesOf({ relatedProduct }: Activity): Promise<RelatedServices> {
  const searchList = listOf(relatedProduct).map(({ id: prdId, firstProperty }) => ({ firstProperty, prdId }));
  if (searchList.length === 0) return {};
  const { success, data } = await api.relatedProductList({ searchList });
  return success && data ? recommendedServices(data) : {};
}
