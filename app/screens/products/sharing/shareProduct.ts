import { enumType } from "@/common";
import type { Realm } from "@/common/enumType/realms";
import { isKroPlexa } from "@/common/isKro";
import { lacksMiniProgram } from "@/components/Share/miniProgramPage";
import { inCardSize, shareMiniProgram } from "@/components/Share/shareMiniProgram";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { Screen } from "@/uiKit";

const { SharePage, shareRegisterSource, enterSource, productFirstProperty } = enumType;

/** By the `Realm` of the family: its page for customers, and the mini-program's. */
const families = {
  PRODUCT: {
    page: SharePage.PRODUCT,
    miniProgramPage: "pages/service/openPage/openPage",
    source: shareRegisterSource.PRODUCT,
    firstProperty: productFirstProperty.INVEST_SERVICE,
  },
  LM: {
    page: SharePage.LM_PRODUCT,
    miniProgramPage: "pages/service/detail/detail",
    source: shareRegisterSource.LM,
    firstProperty: productFirstProperty.TRANSACTION_SERVICE,
  },
  INS: {
    page: SharePage.INS_PRODUCT,
    miniProgramPage: "pages/service/detail/detail",
    source: shareRegisterSource.INS,
    firstProperty: productFirstProperty.INS_SERVICE,
  },
} satisfies Partial<Record<Realm, object>>;

interface OfferedProduct {
  family: keyof typeof families;
  id: Id;
  /** What records and visits name it by. */
  outId?: Id;
  name: string;
  /** Its category. */
  property?: Id;
  /** What WeChat shows. Without a title it is the name. */
  title?: string;
  text: string;
  img?: string;
  /** The mini-program's card may have another picture. */
  cardImg?: string;
  /** The sum of the targets offered, as `ShareContent` has it. */
  options?: number;
}

/** Lets the adviser send a product to customers. Each offer keeps its own content and id, whatever is offered meanwhile. */
export async function shareProduct(screen: Screen, product: OfferedProduct): Promise<void> {
  const { user } = screen.signedIn;
  const [share, needsLink] = await screen.whileLoading(() => Promise.all([screen.startShare(), isKroPlexa() || lacksMiniProgram()]));
  if (!share.id || !screen.isInFront) return;

  const { family, id, outId, name, property, title = name, text, img, cardImg = img, options } = product;
  const { page, miniProgramPage, source, firstProperty } = families[family];
  const record = () => void share.record("微信好友", { "respondent.realm": family, "respondent.entityId": outId, title: name });
  if (needsLink) {
    const url = await share.link(page, { ...shareOrigin(outId, source, user), value: id, title: name, firstProperty, property });
    void screen.showShare({ title, text, img, url, options }, record);
    return;
  }

  const fields = {
    productId: id,
    faOutId: user.outId,
    // The classic products have a page of their own there; the other families share one.
    ...(family !== "PRODUCT" && { firstProperty }),
    enterSource: enterSource.APP,
    shareRegisterSource: source,
    shareRegisterSourceId: outId,
    shareRegisterSourceTitle: name,
    parentId: share.id,
  };
  // The mini-program reads its query as it stands.
  const query = Object.entries(fields).map(([field, value]) => `${field}=${value ?? ""}`);
  const pressItem = () => {
    shareMiniProgram({ title: name, img: inCardSize(cardImg), page: `${miniProgramPage}?${query.join("&")}`, fields });
    record();
  };
  void screen.showShare({ title, text, img, options, pressItem });
}
