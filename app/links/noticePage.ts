import { env } from "@/common/env";
import type { User } from "@/common/User";

/** Returns the address of the page with an enterprise's notice. The page needs the two empty fields at the end. */
export function noticePage(id: unknown, user: Pick<User, "entId"> | null): string {
  return `${env.kro.h5}noticeDetail.html?value=${encodeURIComponent(String(id))}&entId=${user?.entId ?? ""}&token=&appkey=`;
}
