import { enumType } from "@/common";
import type { Realm } from "@/common/enumType/realms";
import { isKroPlexa } from "@/common/isKro";
import { lacksMiniProgram } from "@/components/Share/miniProgramPage";
import { inCardSize, shareMiniProgram } from "@/components/Share/shareMiniProgram";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { Screen } from "@/uiKit";

const { SharePage, shareRegisterSource, enterSource, productFirstProperty } = enumType;

/** The pages of each family on the web and in the mini-program, by the family's `Realm`. */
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
  /** The product's id in the records of shares and visits. */
  outId?: Id;
  name: string;
  /** The product's category. */
  property?: Id;
  /** The title that WeChat shows. By default the name. */
  title?: string;
  text: string;
  img?: string;
  /** The picture of the mini-program card. By default `img`. */
  cardImg?: string;
  /** The sum of the offered targets: 1 for a WeChat friend, 2 for the moments. By default all are offered. */
  options?: number;
}

/** Lets the adviser share a product with customers, as a link or a mini-program card. */
export async function shareProduct(screen: Screen, product: OfferedProduct): Promise<void> {
  const { user } = screen.signedIn;
  const [share, needsLink] = await screen.withLoadingView(() => Promise.all([screen.startShare(), isKroPlexa() || lacksMiniProgram()]));
  if (!share.id) return;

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
    // `LM` and `INS` share one page, which distinguishes them by `firstProperty`.
    ...(family !== "PRODUCT" && { firstProperty }),
    enterSource: enterSource.APP,
    shareRegisterSource: source,
    shareRegisterSourceId: outId,
    shareRegisterSourceTitle: name,
    parentId: share.id,
  };
  // The values aren't encoded, because the mini-program doesn't decode them.
  const query = Object.entries(fields).map(([field, value]) => `${field}=${value ?? ""}`);
  const pressItem = () => {
    shareMiniProgram({ title: name, img: inCardSize(cardImg), page: `${miniProgramPage}?${query.join("&")}`, fields });
    record();
  };
  void screen.showShare({ title, text, img, options, pressItem });
}
