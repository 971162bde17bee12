import { parseAmount } from "@/common/parseAmount";
import { Setting } from "@/uiKit";
import type { PlanDraft } from "../draft/PlanDraft";

interface Props {
  draft: PlanDraft;
  /** The name of the chosen template. */
  template?: string;
  onPickTemplate: () => void;
  onEnterTotal: () => void;
  onChange: (changes: Partial<PlanDraft>) => void;
}

const MAX_INTRODUCTION_LENGTH = 200;

export function PlanFields({ draft: { name, totalAmount, introduction }, template, onPickTemplate, onEnterTotal, onChange }: Props) {
  const canEnter = parseAmount(totalAmount) === 0;
  return (
    <>
      <Setting type="selector" item={{ name: "基础资产配置方案模板", value: template, placeholder: "请选择" }} onPress={onPickTemplate} />
      <Setting
        type="input"
        item={{ name: "资产配置方案名称", value: name, placeholder: "请填写方案名称" }}
        onChangeText={(text) => onChange({ name: text })}
      />
      <Setting
        type="selector"
        item={{ name: "资产配置金额", value: totalAmount, placeholder: "请输入金额", unit: "万元" }}
        indicator={{ visible: canEnter }}
        onPress={canEnter ? onEnterTotal : undefined}
      />
      <Setting
        type="areaInput"
        item={{ name: "资产配置方案介绍", value: introduction, placeholder: "请填写方案介绍", maxLength: MAX_INTRODUCTION_LENGTH }}
        onChangeText={(text) => onChange({ introduction: text })}
      />
    </>
  );
}
