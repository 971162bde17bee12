import { enumType } from "@/common/enumType";
import type { SignedIn } from "@/common/User";
import { consultedContent } from "@/links/consultedContent";
import { affairsTarget, classicTarget, namedInsuranceTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { Notice } from "@/net/records/Notice";

const { noticeSource, productFirstProperty } = enumType;

/**
 * Returns the screen for the content through which the customer has booked. Returns undefined if the notice contains none,
 * or one of an unknown kind.
 */
export function noticeTarget(notice: Notice, context: SignedIn): ScreenToOpen | undefined {
  const source = Number(notice.source);
  return source === noticeSource.service ? bookedProduct(notice, context) : consultedContent[source]?.(notice, context);
}

function bookedProduct({ productType, objId: id, objName: name, newTemplate }: Notice, context: SignedIn): ScreenToOpen | undefined {
  if (!id) return undefined;
  switch (Number(productType)) {
    case productFirstProperty.INVEST_SERVICE:
      return classicTarget({ id, name, newTemplate: newTemplate ?? 1 }, context);
    case productFirstProperty.TRANSACTION_SERVICE:
      return affairsTarget({ id, name }, context);
    case productFirstProperty.INS_SERVICE:
      return namedInsuranceTarget({ productId: id }, context);
  }
  return undefined;
}
