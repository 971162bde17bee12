/*
 * Maps labels to ready-made elements that show the base controls in typical states. Entries whose
 * value must change are wrapped in `Live`, which holds it: the control reports a new value through
 * `change`, `Live` renders again, and the control receives that value as a prop. The switches have
 * fixed values and no handler, and the accordion gets just its initial key.
 */
import { useState, type ReactNode } from "react";
import { Accordion } from "../baseControls";
import { BaseTextInput } from "./BaseTextInput";
import { BaseTouchable } from "./BaseTouchable";
import { Collapsible } from "./Collapsible";
import { DatePickerModal } from "./DatePickerModal";
import { Slider } from "./Slider";
import { Switch } from "./Switch";

const white = { padding: 14, background: "#fff" } as const;

/**
 * Calls `children` with the pair from `useState`, so the entries below need no component of their
 * own for state. `first` counts only at the first render; changing it later has no effect. The
 * comma in `<Value,>` keeps the parser from reading the type parameter as a JSX tag in a .tsx
 * file.
 */
const Live = <Value,>({ first, children }: { first: Value; children: (value: Value, change: (value: Value) => void) => ReactNode }) =>
  children(...useState(first));

/**
 * Each entry has its own state. The slider's share is a fraction, rounded for display because 0.29
 * * 100 gives 28.999999999999996. In the date picker, confirming and cancelling both just store
 * false, so the chosen time isn't kept.
 */
export default {
  "BaseTextInput：空着、填好、多行": (
    <div style={{ ...white, display: "grid", gap: 14 }}>
      <Live first="">{(value, change) => <BaseTextInput value={value} placeholder="请输入客户姓名" onChangeText={change} />}</Live>
      <Live first="13812345678">
        {(value, change) => <BaseTextInput value={value} aria-label="手机号" valid={{ type: "mobile" }} onChangeText={change} />}
      </Live>
      <Live first={"周五下午三点到访。\n带上上季度的持仓报告。"}>
        {(value, change) => <BaseTextInput value={value} aria-label="备注" multiline autoHeight onChangeText={change} />}
      </Live>
    </div>
  ),
  "BaseTouchable：按下变淡，连按只算一次": (
    <Live first={0}>
      {(count, change) => (
        <BaseTouchable style={{ ...white, width: "100%", color: "var(--color-primary)" }} onPress={() => change(count + 1)}>
          已联系客户 {count} 次
        </BaseTouchable>
      )}
    </Live>
  ),
  Switch: (
    <div style={{ ...white, display: "flex", justifyContent: "space-between" }}>
      <Switch aria-label="访客提醒" value />
      <Switch aria-label="预约提醒" />
      <Switch aria-label="系统通知" value disabled />
    </div>
  ),
  "Slider：最多到 60%": (
    <Live first={0.35}>
      {(value, change) => (
        <div style={white}>
          固定收益 {Math.round(value * 100)}%
          <Slider aria-label="固定收益占比" value={value} step={0.01} limitMaxValue={0.6} onValueChange={change} />
        </div>
      )}
    </Live>
  ),
  Collapsible: (
    <Live first={false}>
      {(isCollapsed, change) => (
        <>
          <BaseTouchable style={{ ...white, width: "100%" }} aria-expanded={!isCollapsed} onPress={() => change(!isCollapsed)}>
            {isCollapsed ? "展开" : "收起"}产品说明
          </BaseTouchable>
          <Collapsible collapsed={isCollapsed}>
            <div style={{ padding: 14 }}>本产品期限180天，到期一次还本付息，起投金额100万元。</div>
          </Collapsible>
        </>
      )}
    </Live>
  ),
  Accordion: (
    <Accordion accordion defaultActiveKey="risk">
      <Accordion.Panel key="risk" title="风险等级">
        稳健型，适合能承受小幅波动的客户。
      </Accordion.Panel>
      <Accordion.Panel key="fee" title="费用说明">
        认购费1%，管理费每年0.5%。
      </Accordion.Panel>
    </Accordion>
  ),
  日期选择器: (
    <Live first={false}>
      {(isVisible, change) => (
        <div style={{ height: 360 }}>
          <BaseTouchable style={{ ...white, width: "100%" }} onPress={() => change(true)}>
            选择回访时间
          </BaseTouchable>
          <DatePickerModal mode="datetime" isVisible={isVisible} onConfirm={() => change(false)} onCancel={() => change(false)} />
        </div>
      )}
    </Live>
  ),
};
