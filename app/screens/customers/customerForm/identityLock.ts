import { enumType } from "@/common/enumType";
import type { CustomerForm } from "@/net/records/Customer";

const { VERIFIED, CHECKING } = enumType.customerAuthStatus;

export const IDENTITY_CARD = 1;

/** The type is a number from the server, but a string from a form. If it is missing, the document is an identity card. */
export const isIdentityCard = ({ documentNoType }: CustomerForm) => !documentNoType || Number(documentNoType) === IDENTITY_CARD;

/** Returns the fields that identify the customer and can no longer be changed. */
export function lockedFields(customer: CustomerForm): (keyof CustomerForm)[] {
  const { id, authStatus, documentNoType } = customer;
  if (authStatus === VERIFIED || (authStatus === CHECKING && Number(documentNoType) === IDENTITY_CARD))
    return ["mobile", "name", "documentNo"];
  if (!isIdentityCard(customer)) return ["mobile", "documentNo"];
  return id ? ["mobile"] : [];
}
