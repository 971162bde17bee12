import { enumType } from "@/common";
import type { User } from "@/common/User";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";

/** The text below the title of a morning paper in a chat. */
export const paperText = "您的理财师已为您准备好了一份精品财经早报，赶快点击查看财经要闻吧！";

/** Returns the page of a morning paper and its parameters, for a link or a QR code. */
export const paperPage = ({ id, title }: { id?: Id; title?: string }, user: User) =>
  [enumType.SharePage.MORNING_PAGER, { ...shareOrigin(id, enumType.shareRegisterSource.FINANCIAL_NEWSPAPER, user), title }] as const;
