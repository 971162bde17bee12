import { image } from "@/common";
import type { Customer } from "@/net/records/Customer";
import { Footer } from "@/uiKit";

const { investor } = image;

interface Props {
  /** The customer that the clue has become. Missing until it has loaded. */
  customer?: Customer;
  /** True while the customer is loading. The call button is then already in its place, but inactive, to prevent accidental calls. */
  isCustomerAwaited: boolean;
  onAddTalk: () => void;
  onCall: (mobile: string) => void;
}

export function ClueActions({ customer, isCustomerAwaited, onAddTalk, onCall }: Props) {
  const addTalk = { icon: investor.addCommucation, title: "添加沟通", onPress: onAddTalk };
  if (!customer && !isCustomerAwaited) return <Footer rightItemInfo={addTalk} />;
  const mobile = customer?.mobile;
  const call = mobile ? { title: mobile, onPress: () => onCall(mobile) } : { title: isCustomerAwaited ? "加载中" : "暂无手机号码" };
  return <Footer isMainLast leftItemInfo={[addTalk]} rightItemInfo={{ icon: investor.mobile, ...call }} />;
}
