import { env } from "@/common/env";

/** What every request carries, uploads excepted. */
export function commonHeaders(): Record<string, string> {
  return {
    Accept: "application/json",
    "X-Requested-With": "XMLHttpRequest",
    "x-channel": "application",
    version: env.version,
  };
}
