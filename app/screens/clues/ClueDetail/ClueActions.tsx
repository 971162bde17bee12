import { image } from "@/common";
import type { Customer } from "@/net/records/Customer";
import { Footer } from "@/uiKit";

const { investor } = image;

interface Props {
  /** Whom the clue has become. The place of their number is kept while they are awaited, so that nobody calls by mistake. */
  customer?: Customer | "awaited" | "failed";
  onAddTalk: () => void;
  onCall: (mobile: string) => void;
}

export function ClueActions({ customer, onAddTalk, onCall }: Props) {
  const addTalk = { icon: investor.addCommucation, title: "添加沟通", onPress: onAddTalk };
  if (!customer || customer === "failed") return <Footer rightItemInfo={addTalk} />;
  return <Footer isMainLast leftItemInfo={[addTalk]} rightItemInfo={{ icon: investor.mobile, ...callOf(customer, onCall) }} />;
}

function callOf(customer: Customer | "awaited", onCall: Props["onCall"]) {
  if (customer === "awaited") return { title: "加载中" };
  const { mobile } = customer;
  return mobile ? { title: mobile, onPress: () => onCall(mobile) } : { title: "暂无手机号码" };
}
