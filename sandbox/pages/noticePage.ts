import { enumType } from "@/common/enumType";
import { dateTimeText } from "../dates";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { gonePage } from "./gonePage";
import { sitePage } from "./sitePage";

/** Returns the page of an enterprise's notice to its advisers. */
export function noticePage(query: URLSearchParams, { messages }: State): string {
  const noticeId = Number(query.get("value"));
  const notice = messages.find(({ remindType, params }) => remindType === enumType.MessageType.NOTICE && params.id === noticeId);
  if (!notice) return gonePage("通知", "该通知已被撤回。");
  const [heading = "", ...text] = notice.memo.split("：");
  const body = `<section><h1>${escapeText(heading)}</h1>
<p><small>${dateTimeText(notice.time).slice(0, -3)}</small></p>
<p>${escapeText(text.join("："))}</p></section>`;
  return sitePage({ title: "通知", body });
}
