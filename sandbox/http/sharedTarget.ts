import { enumType } from "@/common/enumType";
import { untrusted } from "@/common/untrusted";
import type { Platform } from "../platform/Platform";

const { SharePage } = enumType;

export const shortLinkPath = "/s/";
export const miniProgramPath = "/mini-program";

/** Links may come by way of WeChat, which asks the visitor to sign in there. */
const wechatRedirect = "/marketing-api/api/v1/h5/redirect/wechat";

/** The pages for customers that show the same as the mini-program's, and the field of the scene that names the record. */
const pagesOfMiniProgram: Readonly<Record<string, readonly [page: string, field: string]>> = {
  "pages/newService/detail/detail": [SharePage.PRODUCTV2, "productNo"],
  "pages/advisor/outer/index": [SharePage.ADVISOR, "faOutId"],
  "pages/learn/detail/subject": [SharePage.INVESTOR_TRAIN, "id"],
  "pages/learn/detail/media": [SharePage.INVESTOR_TRAIN, "id"],
};

/** Where an address leads on that only stands for another: a short link, a mini-program's code, WeChat's sign-in. */
export function sharedTarget({ keptTexts }: Platform, path: string, query: URLSearchParams, pages: string): string | undefined {
  const shortKey = path.startsWith(shortLinkPath) && path.slice(shortLinkPath.length);
  let target: string | null | undefined;
  if (shortKey) target = keptTexts.get(shortKey);
  if (path === miniProgramPath) target = pages + pageOfCode(keptTexts, query);
  if (path === wechatRedirect) target = query.get("url");
  // Nobody is led away from the enterprise's own pages.
  return target && URL.canParse(target) && new URL(target).origin === pages ? target : undefined;
}

function pageOfCode(keptTexts: Map<string, string>, query: URLSearchParams): string {
  const [page, field] = pagesOfMiniProgram[query.get("page") ?? ""] ?? ["/", ""];
  // In the Plexa edition the enterprise's id stands before the key.
  const scene = untrusted.jsonRecord(keptTexts.get(query.get("scene")?.split("_").at(-1) ?? "")) ?? {};
  const { parentId = "", faOutId = "" } = scene;
  return `${page}?${new URLSearchParams({ value: String(scene[field] ?? ""), parentId: String(parentId), faId: String(faOutId) })}`;
}
