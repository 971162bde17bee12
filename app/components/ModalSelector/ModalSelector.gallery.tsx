/*
 * Shows a `ModalSelector` at the bottom, in the centre and at the top of a page. Each entry hands
 * `Page` a function that opens its sheet, which runs once after mounting and again when the button
 * is pressed.
 */
import { useEffect, useRef } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { ModalSelector } from "./ModalSelector";
import type { Selector } from "./Selector";

/** A page with the sheet already open. */
function Page({ open }: { open: (sheet: Selector) => void }) {
  const sheet = useRef<Selector>(null);
  const show = () => sheet.current && open(sheet.current);
  // The handle is attached before effects run, so the sheet can be opened here. `void` makes the
  // effect return undefined, since React would take another result for a cleanup function.
  useEffect(() => void (sheet.current && open(sheet.current)), [open]);
  return (
    <div style={{ height: 420, padding: 14 }}>
      <BaseTouchable onPress={show} style={{ color: "var(--color-primary)" }}>
        再次打开
      </BaseTouchable>
      <ModalSelector ref={sheet} maskOpacity={0.5} backgroundColor="transparent" />
    </div>
  );
}

const box = { padding: 20, borderRadius: 12, background: "#fff", textAlign: "center" } as const;

const visitPlan = (
  <div style={{ ...box, borderRadius: "12px 12px 0 0", lineHeight: "44px" }}>
    <strong>下次拜访</strong>
    <div>明天上午</div>
    <div>本周五下午</div>
    <div>下周一上午</div>
  </div>
);

const advice = (
  <div style={{ ...box, width: 280, lineHeight: 1.7 }}>
    <strong>客户影响力分值</strong>
    <p>客户转发您分享的内容并带来新访客时，分值随之增加。</p>
  </div>
);

const notice = <div style={{ ...box, width: 347, marginTop: 14 }}>王女士刚刚浏览了“稳盈三号”</div>;

/**
 * These functions are created once with the module, so `open` stays the same between renders and
 * the effect in `Page` doesn't reopen a closed sheet.
 */
export default {
  "在底部，点空白处关闭": <Page open={(sheet) => sheet.showOnBottom({ component: visitPlan, cancelable: true })} />,
  在中间: <Page open={(sheet) => sheet.showOnCenter({ component: advice, cancelable: true })} />,
  在顶部: <Page open={(sheet) => sheet.showOnTop({ component: notice, cancelable: true })} />,
};
