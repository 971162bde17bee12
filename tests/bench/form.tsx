/*
 * Shows a form of 30 text fields and counts how often a Setting renders. Each typed character
 * changes the form's state, which creates all row objects again, so the count shows how much of
 * the form a single key renders.
 */
import { useState } from "react";
import { createRoot } from "react-dom/client";
import { applyTheme } from "@/common/applyTheme";
import { Card } from "@/components/Card/Card";
import { Setting } from "@/components/Setting/Setting";
import "@/navigation/frame.css";
import "@/components/antdTheme";

const render = Setting.prototype.render;
// Replaced on the prototype before the form is rendered, so that the first instances count too.
// `call` passes the instance on, because the kept method needs its own `this`.
Setting.prototype.render = function countAndRender(this: Setting) {
  globalThis.rowsDrawn++;
  return render.call(this);
};

/** Like the forms of the screens, this keeps the texts in its state and creates all rows again at each render. */
function Form() {
  const [texts, setTexts] = useState<string[]>(Array(30).fill(""));
  const rows = texts.map((value, index) => ({
    type: "input" as const,
    name: `持仓 ${index + 1}`,
    value,
    placeholder: "请输入产品名称",
    require: true,
    valid: { nullable: false },
    valueStyle: { textAlign: "left" as const },
    // `with` returns a copy in which one text differs. React would skip the update if it got the
    // same array again.
    onChangeText: (text: string) => setTexts(texts.with(index, text)),
  }));
  return (
    <div style={{ height: "100%", overflow: "auto" }}>
      <Card type="setting" header={{ title: "客户持仓" }} data={{ data: rows }} />
    </div>
  );
}

applyTheme();
createRoot(document.getElementById("app")!).render(<Form />);
