import { enumType } from "@/common";
import type { User } from "@/common/User";

/** Where somebody who has signed in goes on. */
type NextStep = "authentication" | "review" | "app";

const { APPLY, FAILED, SUCCESS, TODISMISSION } = enumType.independentAdviserStatus;

const stepsByStatus: Record<number, NextStep | undefined> = {
  [APPLY]: "review",
  [FAILED]: "review",
  [SUCCESS]: "app",
  [TODISMISSION]: "app",
};

/** None for an account that is closed: it stays at the sign-in. */
export function nextStep({ identifiedAuth, status }: Partial<Pick<User, "identifiedAuth" | "status">>): NextStep | undefined {
  return Number(identifiedAuth ?? 0) === 0 ? "authentication" : stepsByStatus[Number(status)];
}
