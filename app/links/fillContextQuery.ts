import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import type { MaybeSignedIn } from "@/common/User";
import { isOwnPage } from "./isOwnPage";

const { KRO, KRO_MARKET, KRO_PLEXA } = enumType.systemType;

/** The data that the enterprise's pages can request with an empty field, for example "?token=&outId=". */
const fields: Record<string, (context: MaybeSignedIn) => unknown> = {
  // Encoded here and again below, because the pages decode it twice.
  pictureUrl: ({ user }) => user?.pictureUrl && encodeURIComponent(user.pictureUrl),
  outId: ({ user }) => user?.outId,
  entId: ({ user }) => user?.entId,
  status: ({ user }) => user?.status,
  token: ({ token }) => token,
  kro: () => [KRO, KRO_MARKET, KRO_PLEXA].find((version) => version === global.appSystemVersion),
};

/**
 * Fills the empty fields in the address of an enterprise's page with the adviser's data. Everything else in the address
 * stays unchanged, even another address in it. Pages of other sites get no data.
 */
export function fillContextQuery(context: MaybeSignedIn | undefined, address: string): string {
  const query = /\?[^#]*/.exec(address);
  if (!context?.user || !query || !isOwnPage(address)) return address;
  const filled = query[0].replace(/(?<=^\?|&)(\w+)=(?=&|$)/g, (empty, name: string) => {
    const value = Object.hasOwn(fields, name) ? fields[name]!(context) : undefined;
    return value === undefined || value === null || value === "" ? empty : `${name}=${encodeURIComponent(String(value))}`;
  });
  return address.slice(0, query.index) + filled + address.slice(query.index + query[0].length);
}
