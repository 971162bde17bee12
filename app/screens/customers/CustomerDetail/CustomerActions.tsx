import { image } from "@/common";
import type { Customer } from "@/net/records/Customer";
import { Footer } from "@/uiKit";

const { investor } = image;

interface Props {
  customer: Customer;
  onCall: (mobile: string) => void;
  onAddTalk: () => void;
  onDelete: () => void;
}

/** The buttons at the bottom of a customer's page. Only customers without any business can be deleted. */
export function CustomerActions({ customer: { mobile, canDelete }, onCall, onAddTalk, onDelete }: Props) {
  const call = mobile
    ? { icon: investor.mobile, title: mobile, onPress: () => onCall(mobile) }
    : { icon: investor.mobile, title: "暂无手机号码" };
  const addTalk = { icon: investor.addCommucation, title: "添加沟通", onPress: onAddTalk };
  const remove = { icon: investor.canDelete, title: "删除", onPress: onDelete };
  return <Footer rightItemInfo={call} leftItemInfo={canDelete === 1 ? [addTalk, remove] : [addTalk]} />;
}
