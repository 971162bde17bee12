import { enumType } from "@/common/enumType";
import type { CustomerForm } from "@/net/records/Customer";

const { VERIFIED, CHECKING } = enumType.customerAuthStatus;

export const IDENTITY_CARD = 1;

/** Codes come as numbers from the server and as text from a form; without a type, a document is an identity card. */
export const isIdentityCard = ({ documentNoType }: CustomerForm) => !documentNoType || Number(documentNoType) === IDENTITY_CARD;

/** What nobody may change any more of who a customer is. */
export function lockedFields(customer: CustomerForm): (keyof CustomerForm)[] {
  const { id, authStatus, documentNoType } = customer;
  if (authStatus === VERIFIED || (authStatus === CHECKING && Number(documentNoType) === IDENTITY_CARD))
    return ["mobile", "name", "documentNo"];
  if (!isIdentityCard(customer)) return ["mobile", "documentNo"];
  return id ? ["mobile"] : [];
}
