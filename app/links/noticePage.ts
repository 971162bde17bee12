import { env } from "@/common/env";
import type { User } from "@/common/User";

/** The page of an enterprise's notice. Its address ends with two fields that the page wants to see empty. */
export function noticePage(id: unknown, user: Pick<User, "entId"> | null): string {
  return `${env.kro.h5}noticeDetail.html?value=${encodeURIComponent(String(id))}&entId=${user?.entId ?? ""}&token=&appkey=`;
}
