/*
 * Turns a product of any family into the record that articles use, by reusing the row builder of
 * its family. Insurance and affairs rows are copied field by field under common names such as
 * prdName and smallPic. Whatever is left is treated as an investment.
 */
import { enumType } from "@/common/enumType";
import type { ArticleProduct } from "@/net/records/Article";
import type { AnswerRequest } from "../platform/AnswerRequest";
import type { Product } from "../seed/products";
import { affairsRow } from "./affairs";
import { insuranceProduct } from "./insurance";
import { investmentRow } from "./investmentRecord";

const { TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** A product as articles recommend it: `prdId` names it, whatever its family. */
export function articleProduct(product: Product, request: AnswerRequest): ArticleProduct {
  const { id: prdId, name, family: firstProperty } = product;
  if (firstProperty === INS_SERVICE) {
    const { productName: prdName, minPic: smallPic, referencePremium, productLightSpot, maxRate } = insuranceProduct(product, request);
    return { firstProperty, prdId, prdName, smallPic, referencePremium, productLightSpot, maxRate };
  }
  if (firstProperty === TRANSACTION_SERVICE) {
    const { defaultPictureAddress: smallPic, countryStr, price, productLabelVoList } = affairsRow(product, request);
    return { firstProperty, prdId, name, prdName: name, smallPic, countryStr, price, tags: labelsOf(productLabelVoList) };
  }
  // Drops the row's id, because prdId already carries it in the flat form.
  const { id: _id, ...row } = investmentRow(product, request);
  // This family keeps its complete row, including the id, nested in npdcVo. Others are spread
  // flat, with firstProperty and prdId last so that they win over the row's fields.
  return firstProperty === INVEST_SERVICE_NEW
    ? { firstProperty, prdId, name, npdcVo: investmentRow(product, request) }
    : { ...row, firstProperty, prdId };
}

/**
 * Labels may be texts or objects. One without a name becomes an empty list, which flatMap removes.
 */
const labelsOf = (labels: ReturnType<typeof affairsRow>["productLabelVoList"] = []) =>
  labels.flatMap((label) => (typeof label === "string" ? label : (label.name ?? [])));
