/*
 * Shows `Input` with items beside the field, in a version that can be cleared and one that checks
 * its value. Each field keeps its text in its own state, since `Input` only reports changes
 * through `onChangeText`.
 */
import { useRef, useState } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Input, type InputHandle } from "./Input";
import { VALID_TYPE } from "./VALID_TYPE";

const look = { width: "100%", height: 50, fontSize: 16 };

function NameField({ first }: { first: string }) {
  const [name, setName] = useState(first);
  // Passed on only while there is a name, so the button disappears once the field is empty.
  const clear = (
    <BaseTouchable aria-label="清空" onPress={() => setName("")}>
      <img src={image.icon.remove} alt="" width={15} height={15} style={{ display: "block" }} />
    </BaseTouchable>
  );
  return (
    <div style={{ padding: "0 14px", background: "#fff" }}>
      <Input
        style={look}
        value={name}
        placeholder="请输入真实姓名"
        leftItem={<span style={{ width: 100, fontSize: 18 }}>姓名</span>}
        rightItem={name && clear}
        onChangeText={setName}
      />
    </div>
  );
}

function CheckedField() {
  // Breaks the email rule, which needs at least one part after a point, so a check reports a fault
  // at once.
  const [email, setEmail] = useState("zhouyaqin@tavix");
  const field = useRef<InputHandle>(null);
  const check = () => {
    // `valid` returns the message and focuses the field but displays nothing, so the message goes
    // to `show`.
    const fault = field.current?.valid();
    if (fault) field.current?.show(fault);
  };
  return (
    <div style={{ padding: "0 14px", background: "#fff" }}>
      <Input
        ref={field}
        style={look}
        value={email}
        validType={VALID_TYPE.EMAIL}
        validNull
        placeholder="邮箱"
        rightItem={
          <BaseTouchable style={{ color: "var(--color-primary)" }} onPress={check}>
            检查
          </BaseTouchable>
        }
        onChangeText={setEmail}
      />
    </div>
  );
}

export default {
  "带名称，空着": <NameField first="" />,
  "带名称，可清空": <NameField first="周雅琴" />,
  有规则: <CheckedField />,
};
