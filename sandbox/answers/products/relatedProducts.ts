import { enumType } from "@/common/enumType";
import type { RelatedProducts } from "@/net/records/RelatedProducts";
import type { RequestContext } from "../../platform/RequestContext";
import { affairsKindOf } from "../../seed/affairsKinds";
import { shownProducts } from "../../selectors/recommendations";
import { affairsRow } from "../affairs";
import { insuranceProduct } from "../insurance/insurance";
import { investmentRow } from "./investmentRecord";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Returns recommended products by family. Some fields have other names than in other calls, such as `prdId` for the id. */
export function relatedProducts(requested: readonly { prdId?: unknown }[], request: RequestContext): RelatedProducts {
  const ids = requested.map(({ prdId }) => prdId);
  const ofFamily = (...families: number[]) => shownProducts(request.state, ids, ...families);
  return {
    investList: ofFamily(INVEST_SERVICE, INVEST_SERVICE_NEW).map((product) => {
      const { id: prdId, ...row } = investmentRow(product, request);
      return { prdId, ...row };
    }),
    instList: ofFamily(INS_SERVICE).map((product) => {
      const { productId: prdId, productName: prdName, minPic: smallPic, ...row } = insuranceProduct(product, request);
      return { prdId, prdName, smallPic, ...row };
    }),
    lmList: ofFamily(TRANSACTION_SERVICE).map((product) => {
      const { id: prdId, name: prdName, defaultPictureAddress: smallPic, price, countryStr } = affairsRow(product, request);
      return { prdId, prdName, smallPic, price, countryStr, tags: [...affairsKindOf(prdName).labels] };
    }),
  };
}
