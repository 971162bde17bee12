import { enumType } from "@/common";
import type { AdviserStatus } from "@/common/enumType/account";
import { byCode } from "@/common/enumType/byCode";
import type { User } from "@/common/User";

type NextStep = "authentication" | "review" | "app";

const { APPLY, FAILED, SUCCESS, DISABLED, ENABLED, DISMISSION, TODISMISSION } = enumType.independentAdviserStatus;

const stepsByStatus = byCode<Record<AdviserStatus, NextStep | undefined>>({
  [APPLY]: "review",
  [FAILED]: "review",
  [SUCCESS]: "app",
  [TODISMISSION]: "app",
  [DISABLED]: undefined,
  [ENABLED]: undefined,
  [DISMISSION]: undefined,
});

/** Returns what follows the sign-in, or undefined for a closed account, which can't open the app. */
export function nextStep({ identifiedAuth, status }: Partial<Pick<User, "identifiedAuth" | "status">>): NextStep | undefined {
  return Number(identifiedAuth ?? 0) === 0 ? "authentication" : stepsByStatus[Number(status)];
}
