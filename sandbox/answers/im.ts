import type { im as calls } from "@/net/calls/im";
import { answersFor } from "./answersFor";

export const im = answersFor<typeof calls>({
  getImConfig: () => ({ enableIm: true }),
  getImUserInfo: (_sent, { adviser }) => ({ identifier: `im${adviser.id}`, userSig: `signature of im${adviser.id}`, sdkAppid: "1400000001" }),
});
