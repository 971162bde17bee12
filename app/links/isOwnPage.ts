import { asWebAddress } from "@/common/asWebAddress";
import { buildConfig } from "@/common/buildConfig";
import { env } from "@/common/env";
import { toHttps } from "@/common/toHttps";
import { isUploadedPage } from "./isUploadedPage";

/**
 * Returns whether a page belongs to the enterprise, so that it may get the adviser's data. Despite its beginning,
 * "https://own.example@other.example" is a page of other.example. Trusted hosts must use TLS, so that nobody else can
 * read the address or imitate the host. Only this machine and the app's own host don't need it.
 */
export function isOwnPage(address: unknown): boolean {
  const page = asWebAddress(address);
  if (!page || isUploadedPage(page)) return false;
  const { origin, host } = new URL(page);
  const own = Object.values(env.kro).filter((base) => typeof base === "string" && URL.canParse(base));
  if (own.some((base) => new URL(base as string).origin === origin)) return true;
  return buildConfig.trustedHosts.includes(host) && toHttps(origin) === origin;
}
