import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import type { Communication } from "./communications";
import { example, firstId } from "./examples";

/** In the order in which they were noted down. */
export function seedVisitorTalks({ daysAgo }: Calendar): Omit<Communication, "id">[] {
  const { adviser, colleague, visitor } = example;
  const own = { adviserId: adviser.id, visitorId: visitor.wechatId };
  const converted = { adviserId: adviser.id, visitorId: firstId.visitor + 1 };
  const talks = [
    { ...own, content: "微信加为好友，客户在早报里看到养老话题，想先了解。", noted: daysAgo(22, 11, 20) },
    { ...converted, content: "客户希望由专人跟进，约好下周来办公室签约。", noted: daysAgo(15, 14, 5), remindTime: daysAgo(8, 9) },
    {
      ...own,
      content: "电话沟通半小时：客户目前的资金以定期存款为主，孩子明年留学，希望保留一部分美元。\n下次带上教育金规划的案例。",
      noted: daysAgo(9, 16, 40),
      remindTime: daysAgo(2, 10),
    },
    { adviserId: colleague.id, visitorId: visitor.wechatId, content: "活动现场认识，已发送名片。", noted: daysAgo(2, 15) },
    { ...own, content: "发送了教育金规划案例，客户说周末和家人商量。", noted: daysAgo(1, 17, 30), remindTime: daysAgo(-3, 10) },
  ];
  return talks.map((talk) => ({ ...talk, time: talk.noted, source: enumType.communicationSource.advisor }));
}
