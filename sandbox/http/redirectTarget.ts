import { enumType } from "@/common/enumType";
import { asRecord, parseJson } from "@/common/outsideValues";
import type { Platform } from "../platform/Platform";

const { SharePage, productFirstProperty } = enumType;

export const shortLinkPath = "/s/";

/** Phones open mini-programs only in WeChat. Links with this prefix open the corresponding page for customers instead. */
export const miniProgramPath = "/mini-program/";

/** Shared links may lead through this address of WeChat, where visitors sign in. */
const wechatRedirect = "/marketing-api/api/v1/h5/redirect/wechat";

type Fields = Record<string, unknown>;

/** For each page of the mini-program, the corresponding page for customers and the id of the record that it shows. */
const pagesOfMiniProgram: Readonly<Record<string, (fields: Fields) => [page: string, id?: unknown]>> = {
  "pages/advisor/outer/index": ({ faOutId }) => [SharePage.ADVISOR, faOutId],
  "pages/newService/detail/detail": ({ productNo }) => [SharePage.PRODUCTV2, productNo],
  "pages/service/openPage/openPage": ({ productId }) => [SharePage.PRODUCT, productId],
  "pages/service/detail/detail": ({ productId, firstProperty }) => [
    Number(firstProperty) === productFirstProperty.INS_SERVICE ? SharePage.INS_PRODUCT : SharePage.LM_PRODUCT,
    productId,
  ],
  "pages/bank/index": () => ["/share/bank"],
  "pages/learn/learn": () => [SharePage.INVESTOR_TRAIN],
  "pages/learn/detail/subject": ({ id }) => [SharePage.INVESTOR_TRAIN, id],
  "pages/learn/detail/media": ({ id }) => [SharePage.INVESTOR_TRAIN, id],
  "pages/website/activity/detail": ({ id }) => [SharePage.DISCOVER_ASK, id],
};

/** Returns the target of a short link, a mini-program's page or a link through WeChat. */
export function redirectTarget({ textsByKey }: Platform, path: string, query: URLSearchParams, pagesOrigin: string): string | undefined {
  const withoutPrefix = (start: string) => (path.startsWith(start) ? path.slice(start.length) : undefined);
  const [shortKey, miniProgramPage] = [withoutPrefix(shortLinkPath), withoutPrefix(miniProgramPath)];
  let target: string | null | undefined;
  if (shortKey) target = textsByKey.get(shortKey);
  if (miniProgramPage) target = pagesOrigin + customerPageFor(miniProgramPage, fieldsOf(query, textsByKey));
  if (path === wechatRedirect) target = query.get("url");
  // Links never lead away from the enterprise's own pages.
  return target && URL.canParse(target) && new URL(target).origin === pagesOrigin ? target : undefined;
}

/** Returns the values in the query, and the values that are stored under the key in `scene`. */
function fieldsOf(query: URLSearchParams, textsByKey: Map<string, string>): Fields {
  // In the Plexa edition, the enterprise's id precedes the key.
  const key = query.get("scene")?.split("_").at(-1) ?? "";
  return { ...Object.fromEntries(query), ...asRecord(parseJson(textsByKey.get(key) ?? "")) };
}

function customerPageFor(name: string, fields: Fields): string {
  const [page, id] = Object.hasOwn(pagesOfMiniProgram, name) ? pagesOfMiniProgram[name]!(fields) : ["/"];
  const text = (value: unknown) => String(value ?? "");
  return `${page}?${new URLSearchParams({ value: text(id), parentId: text(fields.parentId), faId: text(fields.faOutId) })}`;
}
