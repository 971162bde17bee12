import { api } from "@/common";

const realm = "ARTICLE";

/** The article, if there still is one, and whether its page for customers goes without the adviser's card. */
export async function loadWealthArticle(id: string) {
  const card = { action: "SHARED", entityId: id, realm } as const;
  const [{ success, data: article, msg }, { param }] = await Promise.all([api.getFortuneInfoById(id), api.getOwnerConfig(card)]);
  return { success, msg, data: { article: article ?? null, hidesCard: param?.CARD === true } };
}

export const hideCardFor = (id: string, hide: boolean) =>
  api.postOwnerConfig({
    action: "SHARED",
    hide,
    "respondent.entityId": id,
    "respondent.realm": realm,
    "respondentDetail.entityId": id,
    "respondentDetail.realm": "CARD",
  });
