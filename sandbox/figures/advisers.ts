import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";

const { APPLY, FAILED, SUCCESS, TODISMISSION } = enumType.independentAdviserStatus;

/** Whether the app lets the adviser in. Everybody else can only see to their account. */
export const isApproved = ({ status }: Adviser): boolean => status === SUCCESS || status === TODISMISSION;

/** Whether the adviser waits for the approval, or can apply for it again. */
export const isInReview = ({ status }: Adviser): boolean => status === APPLY || status === FAILED;

/** Whose link led to a page for customers. Older codes spell the adviser's id in another way. */
export function adviserOfLink({ advisers }: State, query: URLSearchParams): Adviser | undefined {
  const named = query.get("faId") || query.get("faid");
  return advisers.find(({ outId }) => outId === named);
}
