import { asWebAddress } from "@/common/asWebAddress";
import { buildConfig } from "@/common/buildConfig";
import { env } from "@/common/env";
import { toHttps } from "@/common/toHttps";
import { isUploadedPage } from "./isUploadedPage";

/**
 * Whether a page is one of the enterprise's own, by where the finished address really leads: "https://own.example@other.example"
 * is none of them. Such a page may know who the adviser is. A trusted host needs TLS, except where
 * the app itself has none: otherwise others could read the address, or reply in the host's place.
 */
export function isOwnPage(address: unknown): boolean {
  const page = asWebAddress(address);
  if (!page || isUploadedPage(page)) return false;
  const { origin, host } = new URL(page);
  const own = Object.values(env.kro).filter((base) => typeof base === "string" && URL.canParse(base));
  if (own.some((base) => new URL(base as string).origin === origin)) return true;
  return buildConfig.trustedHosts.includes(host) && toHttps(origin) === origin;
}
