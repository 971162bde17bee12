/*
 * Answers the requesting adviser's calls for profile, poster set, card QR code and page layout.
 * What passportUpdatePosterSet writes to the adviser object is what getMyInfo reads back later,
 * with 0 until something is stored.
 */
import { enumType } from "@/common/enumType";
import type { adviser as calls } from "@/net/calls/adviser";
import { qrCode } from "../pictures/qrCode";
import { answersFor } from "./answersFor";
import { pageDescription } from "./pageDescription";
import { userRecord } from "./userRecord";

export const adviser = answersFor<typeof calls>({
  getMyInfo: (_sent, request) => ({
    ...userRecord(request.adviser, request.session?.token ?? "", request),
    posterSet: request.adviser.posterSet ?? 0,
  }),

  // The number may arrive as text, so "3" is stored as 3.
  passportUpdatePosterSet({ posterSet }, { adviser: own }) {
    own.posterSet = Number(posterSet);
  },

  /** Opens the adviser's card. */
  qrCodePic: (_sent, { adviser: { outId }, origins }) =>
    Buffer.from(qrCode(`${origins.pages}${enumType.SharePage.ADVISOR}?faid=${outId}`).body).toString("base64"),

  /** Text in text, as the enterprise's back office saves it. */
  passportCardConfig: (_sent, { origins, platform }) =>
    JSON.stringify({ value: JSON.stringify(pageDescription(origins, platform.hasOwnPages)) }),
});
