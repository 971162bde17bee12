import * as account from "./enumType/account";
import * as banners from "./enumType/banners";
import * as content from "./enumType/content";
import * as customers from "./enumType/customers";
import * as messages from "./enumType/messages";
import * as navigation from "./enumType/navigation";
import * as products from "./enumType/products";
import * as realms from "./enumType/realms";
import * as reservations from "./enumType/reservations";
import * as sharing from "./enumType/sharing";
import * as visitors from "./enumType/visitors";

/** The codes of the server and the screens, with their texts and colours. */
export const enumType = {
  ...account,
  ...customers,
  ...messages,
  ...navigation,
  ...banners,
  ...sharing,
  ...realms,
  ...visitors,
  ...products,
  ...reservations,
  ...content,
} as const;
