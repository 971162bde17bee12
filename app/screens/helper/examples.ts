import { env } from "@/common/env";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import { insurancePage } from "@/net/links";

export const examples: ScreenExamples<"helper"> = {
  "leads.helper.wxCircle.link": { uri: `${env.kro.baseH5}/share/discoverNews?value=family-trust` },
  "leads.insurace.helper": { uri: insurancePage("/insurance", {}) },
  "leads.helper.transmit.edit": { uri: "https://mp.weixin.qq.com/s/deposit-rates" },
  "leads.helper.transmit.edit@generated": { media: "GENE_ARTICLE", mediaId: 272001 },
  "leads.helper.transmit.edit@hostile": { uri: "https://mp.weixin.qq.com/s/five-traps" },
  "leads.helper.transmit.edit@video": { uri: "https://mp.weixin.qq.com/s/market-in-a-minute" },
  "leads.helper.transmit.edit@removed": { uri: "https://mp.weixin.qq.com/s/removed" },
  "leads.helper.transmit.edit@stored": async () => ({ content: (await api.getOwnerContent({ ownerContentId: 273010 })).param! }),
  "leads.helper.transmit.guide": { uri: "https://mp.weixin.qq.com/s/deposit-rates" },
  "leads.helper.transmit.history.detail": { data: { id: 273023 } },
  "leads.helper.transmit.history.detail@unread": { data: { id: 273024 } },
  "leads.helper.transmit.history.detail@deleted": { data: { id: 1 } },
};
