import { asWebAddress } from "@/common/asWebAddress";
import { buildConfig } from "@/common/buildConfig";
import { env } from "@/common/env";
import { toHttps } from "@/common/toHttps";
import { isUploadedPage } from "./isUploadedPage";

/**
 * Returns whether a page belongs to the enterprise, so that it may get the adviser's data. What counts is the host that the
 * address really opens: "https://own.example@other.example" isn't one of its pages. Trusted hosts must use TLS, because
 * without it others could read the address, or reply instead of the host. The only exception is an app that has no TLS itself.
 */
export function isOwnPage(address: unknown): boolean {
  const page = asWebAddress(address);
  if (!page || isUploadedPage(page)) return false;
  const { origin, host } = new URL(page);
  const own = Object.values(env.kro).filter((base) => typeof base === "string" && URL.canParse(base));
  if (own.some((base) => new URL(base as string).origin === origin)) return true;
  return buildConfig.trustedHosts.includes(host) && toHttps(origin) === origin;
}
