/*
 * Answers what the app asks about enterprises: the search by short code, and the logo, names and
 * contact details of the enterprise that the request belongs to. Only the search looks through
 * `state.enterprises`, the other calls read `request.enterprise`. Logos are made from `shortBy` in
 * each case, so an enterprise looks the same in all replies.
 */
import { enumType } from "@/common/enumType";
import type { enterprise as calls } from "@/net/calls/enterprise";
import { refuse } from "../platform/Refusal";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";

export const enterprise = answersFor<typeof calls>({
  getEnterpriseInfoByShortCode({ shortCode = "" }, request) {
    const { state, origins } = request;
    // Accepts spaces around the code and small letters: " ab1 " finds `AB1`. The index is kept
    // because `domainAddr` depends on it. Without a match it is -1, where the array has no
    // element, and this leads to the refusal.
    const found = state.enterprises.findIndex((one) => one.shortCode === shortCode.trim().toUpperCase());
    const { code, shortBy, fullName, ...rest } = state.enterprises[found] ?? refuse("未找到该企业，请核对简码");
    return {
      code,
      shortBy,
      fullName,
      shortCode: rest.shortCode,
      logo: request.picture(pictureOf("logo", shortBy)),
      domainAddr: found === 0 ? origins.appOrigin : origins.pagesOrigin,
      investorAddr: origins.pagesOrigin,
    };
  },

  getEnterpriseInfo: (_sent, request) => ({
    versionOfSystemId: { kro: enumType.systemType.KRO },
    logo: request.picture(pictureOf("logo", request.enterprise.shortBy)),
  }),

  getEntSystem: () => true,

  empsso: (_sent, { origins }) => `${origins.pagesOrigin}/app/smallGift.html`,

  getEnterpriseShortBy: (_sent, { enterprise: { shortBy } }) => ({ shortBy }),

  getCompanyDetail: (_sent, request) => {
    const { fullName, phone, address, introduction, shortBy } = request.enterprise;
    return { name: fullName, phone, address, introduce: introduction, pictureUrl: request.picture(pictureOf("logo", shortBy)) };
  },
});
