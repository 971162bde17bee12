import type { Id } from "@/net/records/Id";

export interface ServiceCategory {
  id?: Id;
  name: string;
  /** The picture's full address, or "". */
  icon: string;
  /** The link that a tap opens. Only the categories that the app itself adds have one. */
  action?: string;
  [field: string]: unknown;
}

export interface ServiceState {
  categoryList: ServiceCategory[];
}

export const SERVICE_CATEGORY_LIST_SET = "SERVICE_CATEGORY_LIST_GET";

export const setCategoryList = (data: ServiceCategory[]) => ({ type: SERVICE_CATEGORY_LIST_SET, data }) as const;

export function service(state: ServiceState = { categoryList: [] }, action: ReturnType<typeof setCategoryList>): ServiceState {
  return action.type === SERVICE_CATEGORY_LIST_SET ? { ...state, categoryList: action.data } : state;
}
