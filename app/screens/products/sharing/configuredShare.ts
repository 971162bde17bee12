import { enumType } from "@/common";
import type { User } from "@/common/User";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { ShareDetails } from "@/screen/services/StartedShare";

const { shareRegisterSource, enterSource } = enumType;

/** The fields of a layout-configured product that a share needs. */
export interface SharedProduct {
  no: string;
  templateId: Id;
  productName: string;
}

/** The page of layout-configured products in the mini-program. */
export const MINI_PROGRAM_PAGE = "pages/newService/detail/detail";

/**
 * Returns the parameters for the product's page on the web. `shareRegisterSourceFaId` contains the enterprise's id, because
 * the visits are counted for the enterprise instead of the adviser.
 */
export const linkFields = ({ no, templateId, productName }: SharedProduct, user: User) => ({
  ...shareOrigin(no, shareRegisterSource.PRODUCT, user),
  templateId,
  title: productName,
  shareRegisterSourceFaId: user.entId,
});

/** Returns the parameters for the product's page in the mini-program. */
export const miniProgramFields = (product: SharedProduct, user: User, parentId?: string) => ({
  templateId: product.templateId,
  productNo: product.no,
  ...cardFields(product, user, parentId),
});

/** Returns the parameters for the adviser's business card in the mini-program, which the code on a product's poster opens. */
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
