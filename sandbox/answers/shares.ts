import { randomUUID } from "node:crypto";
import type { shares as calls } from "@/net/calls/shares";
import { miniProgramPath, shortLinkPath } from "../http/sharedTarget";
import { qrCode } from "../pictures/qrCode";
import { answersFor } from "./answersFor";

export const shares = answersFor<typeof calls>({
  getParentId: () => randomUUID(),

  authAddString: ({ stringUrl = "" }, { platform }) => platform.keepText(stringUrl),

  getShortUrl: ({ longUrl = "" }, { platform, origins }) => `${origins.pages}${shortLinkPath}${platform.keepText(longUrl)}`,

  /** No phone here knows mini-programs: the code leads to the page for customers that shows the same. */
  async getWechatWxacode({ page = "", scene = "" }, { origins }) {
    const query = new URLSearchParams({ page, scene });
    return Buffer.from((await qrCode(`${origins.pages}${miniProgramPath}?${query}`)).body).toString("base64");
  },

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
