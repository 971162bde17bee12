import { cardTexts } from "@/common/cardTexts";
import { enumType } from "@/common/enumType";
import type { adviser as calls } from "@/net/calls/adviser";
import { qrCode } from "../../pictures/qrCode";
import { refuse } from "../../platform/Refusal";
import { pictureOf } from "../../seed/pictureOf";
import { answersFor } from "../answersFor";
import { expectEmail } from "./expectEmail";
import { pageDescription } from "./pageDescription";
import { userRecord } from "./userRecord";

/** The styles of the business card, and the fields on it that advisers may change. */
const cardConfig = {
  cardCfg: Object.values(enumType.MarketingPageCardStyle).join(),
  modifyColumn: { company: false, position: true, address: true },
};

const writable = [...cardTexts, "enterpirseAddress"] as const;

export const adviser = answersFor<typeof calls>({
  getMyInfo: (_sent, request) => ({
    ...userRecord(request.caller, request.session?.token ?? "", request),
    posterSet: request.caller.posterSet ?? 0,
    displayCusNum: 1,
    thumbsCount: request.caller.likes,
  }),

  /** Changes only the fields that were sent and that advisers may edit. The portrait has a call of its own. */
  updateMyCard({ email, ...sent }, { adviser: own }) {
    if (email) own.email = expectEmail(email);
    // The number of customers arrives as a number, everything else as text.
    for (const name of writable) if (name in sent) own.card = { ...own.card, [name]: String(sent[name] ?? "") || null };
  },

  updateCardStyle({ style }, { adviser: own }) {
    if (!cardConfig.cardCfg.split(",").includes(String(style))) refuse("该样式未开放");
    own.cardStyle = Number(style);
  },

  searchCardConfig: () => cardConfig,

  passportUpdatePosterSet({ posterSet }, { adviser: own }) {
    own.posterSet = Number(posterSet);
  },

  /** Returns a QR code that opens the adviser's card, as a PNG file in Base64. */
  async qrCodePic(_sent, { adviser: { outId }, origins }) {
    const { body } = await qrCode(`${origins.pagesOrigin}${enumType.SharePage.ADVISOR}?faid=${outId}`);
    return Buffer.from(body).toString("base64");
  },

  searchCardShareCopywritingConfig: (_sent, request) => ({
    morningPaperShareDesc: "##name##为您准备了今天的财经早报，三分钟读懂市场",
    morningPaperSharePicUrl: request.picture(pictureOf("cover", "财经早报")),
    advisiorName: "您好，我是您的财富顾问##name##，这是我的名片",
    cooperationInvitationDesc: "##name##邀请您成为天维财富的合作咨询顾问，一起服务更多家庭",
  }),

  /** Returns JSON within JSON, as the enterprise's back office stores it. */
  passportCardConfig: (_sent, { origins, platform }) =>
    JSON.stringify({ value: JSON.stringify(pageDescription(origins, platform.hasOwnPages)) }),
});
