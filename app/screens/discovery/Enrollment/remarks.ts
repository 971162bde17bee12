import type { AllOf } from "@/common/AllOf";
import type { EnrollmentRemarks } from "@/net/records/SignupRecord";

const MAX_PEOPLE = 1000;

/** What keeps remarks from being sent. Of what was typed as a number the digits at its beginning count. */
export const validateRemarks = ({ remarkNumber }: EnrollmentRemarks): string | undefined =>
  Number.parseInt(remarkNumber ?? "", 10) > MAX_PEOPLE ? `参会人数最多${MAX_PEOPLE}人` : undefined;

/** The platform tells a text that nobody has touched, null, from one that was emptied. */
export const sentRemarks = ({ remarkName = null, remarkNumber = null, signUpDes = null }: EnrollmentRemarks): AllOf<EnrollmentRemarks> => ({
  remarkName,
  // The field leaves a point where one was typed.
  remarkNumber: remarkNumber === null ? null : String(remarkNumber).replace(".", ""),
  signUpDes,
});
