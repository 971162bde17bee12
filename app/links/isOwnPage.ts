import { buildConfig } from "@/common/buildConfig";
import { env } from "@/common/env";
import { webAddress } from "@/common/webAddress";
import { isUploadedPage } from "./isUploadedPage";

/**
 * Whether a page is one of the enterprise's own, by where the finished address really leads: "https://own.example@other.example"
 * is none of them. Such a page may know who the adviser is.
 */
export function isOwnPage(address: unknown): boolean {
  const page = webAddress(address);
  if (!page || isUploadedPage(page)) return false;
  const { origin, host } = new URL(page);
  const own = Object.values(env.kro).filter((base) => typeof base === "string" && URL.canParse(base));
  return own.some((base) => new URL(base as string).origin === origin) || buildConfig.trustedHosts.includes(host);
}
