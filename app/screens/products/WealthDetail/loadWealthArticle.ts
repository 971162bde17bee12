import { readCardSetting } from "@/cards/SharePageModules/Card/cardSetting";
import { api } from "@/common";

/** The article, if there still is one, and whether its page for customers goes without the adviser's card. */
export async function loadWealthArticle(id: string) {
  const [{ success, data: article, msg }, { param }] = await Promise.all([
    api.getFortuneInfoById(id),
    readCardSetting({ realm: "ARTICLE", entityId: id }),
  ]);
  return { success, msg, data: { article: article ?? null, hidesCard: param?.CARD === true } };
}
