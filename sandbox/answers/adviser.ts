import type { adviser as calls } from "@/net/calls/adviser";
import { answersFor } from "./answersFor";
import { pageDescription } from "./pageDescription";
import { userRecord } from "./userRecord";

export const adviser = answersFor<typeof calls>({
  getMyInfo: (_sent, request) => userRecord(request.adviser, request.session?.token ?? "", request),

  /** Text in text, as the enterprise's back office saves it. */
  passportCardConfig: (_sent, { origins }) => JSON.stringify({ value: JSON.stringify(pageDescription(origins)) }),
});
