import type { AllOf } from "@/common/AllOf";
import type { EnrollmentRemarks } from "@/net/records/SignupRecord";

const MAX_PEOPLE = 1000;

/** Returns an error message if there are too many people. */
export const validateRemarks = ({ remarkNumber }: EnrollmentRemarks): string | undefined =>
  Number.parseInt(remarkNumber ?? "", 10) > MAX_PEOPLE ? `参会人数最多${MAX_PEOPLE}人` : undefined;

/** Returns null for a field that has never been filled in, because the server distinguishes it from a cleared one. */
export const sentRemarks = ({ remarkName = null, remarkNumber = null, signUpDes = null }: EnrollmentRemarks): AllOf<EnrollmentRemarks> => ({
  remarkName,
  // The field may leave a decimal point at the end.
  remarkNumber: remarkNumber === null ? null : String(remarkNumber).replace(".", ""),
  signUpDes,
});
