/*
 * Loads the services related to an activity and shows them, reporting a press through `onOpen`.
 * Until there is data it renders nothing, so a failed load merely leaves the block out.
 */
import { RelatedProduct } from "@/cards/cardLibrary";
import { recommendedServices } from "@/cards/RelatedProduct/recommendedServices";
import type { PressedService, RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { api, asArray } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";
import { useQuery } from "@/screen/useQuery";

interface Props {
  activity: Activity;
  onOpen: (service: PressedService) => void;
}

/** The services that an activity recommends. */
export function ActivityServices({ activity, onOpen }: Props) {
  const { data } = useQuery(() => loadServices(activity));
  return data ? <RelatedProduct data={data} onShow={onOpen} /> : null;
}

async function loadServices({ relatedProduct }: Activity): Promise<ApiResult<RelatedServices>> {
  const searchList = asArray(relatedProduct).map(({ id: prdId, firstProperty }) => ({ firstProperty, prdId }));
  // Nothing to look up, so no request is made.
  if (searchList.length === 0) return { success: true };
  const { data, ...reply } = await api.relatedProductList({ searchList });
  // Passes on `success` and the other fields, and converts the data only if there is some.
  return { ...reply, data: data && recommendedServices(data) };
}
