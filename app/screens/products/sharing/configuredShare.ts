import { enumType } from "@/common";
import type { User } from "@/common/User";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { ShareDetails } from "@/screen/services/StartedShare";

const { shareRegisterSource, enterSource } = enumType;

/** A product with a layout of its own, as shares name it. */
export interface SharedProduct {
  no: string;
  templateId: Id;
  productName: string;
}

/** The mini-program's page of such a product. */
export const MINI_PROGRAM_PAGE = "pages/newService/detail/detail";

/** What the page for customers reads in its address. Visits from it are counted under the enterprise. */
export const linkFields = ({ no, templateId, productName }: SharedProduct, user: User) => ({
  ...shareOrigin(no, shareRegisterSource.PRODUCT, user),
  templateId,
  title: productName,
  shareRegisterSourceFaId: user.entId,
});

/** The same for the mini-program's page. */
export const miniProgramFields = (product: SharedProduct, user: User, parentId?: string) => ({
  templateId: product.templateId,
  productNo: product.no,
  ...cardFields(product, user, parentId),
});

/** And for the adviser's card there, which somebody opens by way of the product. */
export const cardFields = ({ no, productName }: SharedProduct, { outId }: User, parentId?: string) => ({
  faOutId: outId,
  parentId,
  enterSource: enterSource.APP,
  shareRegisterSource: shareRegisterSource.PRODUCT,
  shareRegisterSourceId: no,
  shareRegisterSourceTitle: productName,
});

export const recordFields = ({ no, productName }: SharedProduct): ShareDetails => ({
  title: productName,
  "respondent.entityId": no,
  "respondent.realm": "PRODUCT",
  "field.name": "realmVersion",
  "field.value": "PRODUCT_V1",
});
