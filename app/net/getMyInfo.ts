import { cardTexts } from "@/common/cardTexts";
import type { ApiResult, WithToken } from "./call";
import { adviser, type MyInfo } from "./calls/adviser";
import { sendCall } from "./sendCall";

const blankCard = Object.fromEntries([...cardTexts, "email"].map((name) => [name, ""]));

/**
 * Loads the adviser's own record. The server leaves out empty texts of the business card. They are added as "", so that they
 * replace older texts that are stored on the phone.
 */
export async function getMyInfo(record?: WithToken): Promise<ApiResult<MyInfo>> {
  const reply = await sendCall(adviser.getMyInfo, record);
  return reply.data ? { ...reply, data: { ...blankCard, ...reply.data } } : reply;
}
