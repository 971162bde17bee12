import { image } from "@/common";
import { isKro } from "@/common/isKro";
import type { SettingEntry } from "@/components/Setting/SettingProps";
import type { Customer } from "@/net/records/Customer";

const { investor } = image;

type Actions<Row extends string> = Record<Row, () => void>;
type Optional = SettingEntry | false;

/** Returns the rows of the tab "客户详情" that open other screens. */
export function personalRows(customer: Customer, open: Actions<"evaluation" | "bankCards" | "attachments">): Optional[] {
  const { riskName, showBankCard, bankCardNum, attachmentsCount } = customer;
  const isEvaluated = Boolean(riskName) && riskName !== "未测评";
  return [
    { name: "评测结果", icon: investor.result, value: riskName || "未测评", onPress: isEvaluated ? open.evaluation : undefined },
    Boolean(showBankCard) && { name: "银行卡", icon: investor.bankCard, value: bankCardNum ?? 0, onPress: open.bankCards },
    { name: "附件", icon: investor.apin, value: attachmentsCount ?? 0, onPress: open.attachments },
  ];
}

/** Returns the rows of the tab "相关信息". */
export function relatedRows(customer: Customer, signUps: number, open: Actions<"signUps" | "plans" | "clues">): Optional[] {
  const { assetsNum = 0, clueNum = 0 } = customer;
  return [
    { name: "活动报名", icon: investor.wallet, value: signUps, onPress: open.signUps },
    isKro() && { name: "资产配置方案", icon: investor.assets, value: assetsNum, onPress: assetsNum > 0 ? open.plans : undefined },
    clueNum > 0 && { name: "关联营销线索", icon: investor.relatedMarketClue, value: clueNum, onPress: open.clues },
  ];
}
