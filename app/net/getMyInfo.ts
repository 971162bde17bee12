import { cardTexts } from "@/common/cardTexts";
import type { ApiResult, WithToken } from "./call";
import { adviser, type MyInfo } from "./calls/adviser";
import { sendCall } from "./sendCall";

const blankCard = Object.fromEntries([...cardTexts, "email"].map((name) => [name, ""]));

/** The adviser's own record is whole: a text of the business card that it lacks has been emptied, maybe on another phone. */
export async function getMyInfo(record?: WithToken): Promise<ApiResult<MyInfo>> {
  const reply = await sendCall(adviser.getMyInfo, record);
  return reply.data ? { ...reply, data: { ...blankCard, ...reply.data } } : reply;
}
