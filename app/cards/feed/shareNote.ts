import { asString } from "@/common/asString";
import { convertDate } from "@/common/displayText";
import type { FeedItem } from "@/net/records/FeedItem";

const suffix = "转发过";
const MAX_NAME_LENGTH = 6;

/** Says who has forwarded an entry last, and how long ago: "林晓峰 5分钟前 转发过". Nothing when nobody has. */
export function shareNote({ userName, timeShared }: Pick<FeedItem, "userName" | "timeShared">): string | undefined {
  const note = asString(userName);
  if (!note || !timeShared) return undefined;
  const name = Array.from(note.replace(/\s?转发过$/, ""));
  const shown = name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH).join("")}...` : name.join("");
  return [shown, convertDate(timeShared, "cnhhmm"), suffix].filter(Boolean).join(" ");
}
