import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";

const { APPLY, FAILED, SUCCESS, TODISMISSION } = enumType.independentAdviserStatus;

/** Whether the adviser may use the app. Others can only manage their account. */
export const isApproved = ({ status }: Adviser): boolean => status === SUCCESS || status === TODISMISSION;

/** Whether the adviser is waiting for approval, or may apply again after a refusal. */
export const isInReview = ({ status }: Adviser): boolean => status === APPLY || status === FAILED;

/** Returns the adviser whose link opened a page for customers. Links use either spelling of the parameter. */
export function adviserOfLink({ advisers }: State, query: URLSearchParams): Adviser | undefined {
  const faId = query.get("faId") || query.get("faid");
  return advisers.find(({ outId }) => outId === faId);
}
