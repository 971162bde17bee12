import { enumType } from "@/common";
import type { User } from "@/common/User";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";

/** What a chat shows below the title of a morning paper. */
export const paperText = "您的理财师已为您准备好了一份精品财经早报，赶快点击查看财经要闻吧！";

/** The page of a morning paper with what it is told, for the link or the code that leads there. */
export const paperPage = ({ id, title }: { id?: Id; title?: string }, user: User) =>
  [enumType.SharePage.MORNING_PAGER, { ...shareOrigin(id, enumType.shareRegisterSource.FINANCIAL_NEWSPAPER, user), title }] as const;
