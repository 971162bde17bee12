import { randomUUID } from "node:crypto";
import type { shares as calls } from "@/net/calls/shares";
import { md5 } from "../platform/md5";
import { answersFor } from "./answersFor";

export const shares = answersFor<typeof calls>({
  getParentId: () => randomUUID(),

  /** The key that stands for the text; no mini-program asks for it here. */
  authAddString: ({ stringUrl = "" }) => md5(stringUrl).slice(0, 12),

  weChatIsHaveSp: () => true,

  momentForward(sent, { state, adviser }) {
    const { type = "SHARE", id = randomUUID(), title = "" } = sent;
    // A picture that was only saved has reached nobody.
    if (type === "DOWNLOAD") return;
    const association = sent["association.realm"];
    state.shares.push({
      id,
      adviserId: adviser.id,
      time: Date.now(),
      channel: type,
      realm: sent["respondent.realm"] ?? "",
      entityId: String(sent["respondent.entityId"] ?? ""),
      title,
      association: association ? { realm: association, entityId: String(sent["association.entityId"] ?? "") } : undefined,
    });
  },
});
