import type { im as calls } from "@/net/calls/im";
import { accountOf } from "../figures/chats";
import { answersFor } from "./answersFor";

export const im = answersFor<typeof calls>({
  getImConfig: () => ({ enableIm: true }),
  getImUserInfo: (_sent, { adviser }) => {
    const identifier = accountOf(adviser);
    return { identifier, userSig: `signature of ${identifier}`, sdkAppid: "1400000001" };
  },
});
