import type { im as calls } from "@/net/calls/im";
import { answersFor } from "./answersFor";

export const im = answersFor<typeof calls>({
  getImConfig: () => ({ enableIm: true }),
  getImUserInfo: (_sent, { adviser: { id } }) => ({ identifier: `im${id}`, userSig: `signature of im${id}`, sdkAppid: "1400000001" }),
});
