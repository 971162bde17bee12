/*
 * Shows samples of `GesturePassword`. `NewPattern` plays the part of the owner: it judges each
 * finished pattern and answers with a new status and message.
 */
import { useState, type ComponentProps } from "react";
import { GesturePassword } from "./GesturePassword";

type View = Pick<ComponentProps<typeof GesturePassword>, "status" | "message">;

const page = { height: 617 };

/** The user draws a new pattern twice, as in the app's settings. */
function NewPattern() {
  const [view, setView] = useState<View>({ message: "绘制解锁图案" });
  // Empty until a first pattern is accepted. It also feeds the preview.
  const [first, setFirst] = useState("");

  const judge = (pattern: string) => {
    // The pattern has one digit per dot, so its length is the number of dots.
    if (pattern.length < 4) return setView({ status: "wrong", message: "至少连接4个点，请重试" });
    if (!first) {
      setFirst(pattern);
      return setView({ status: "right", message: "请再次绘制解锁图案" });
    }
    // After a mismatch `first` is kept, so only the repetition has to be drawn again.
    return setView(
      pattern === first ? { status: "right", message: "设置成功" } : { status: "wrong", message: "与上次绘制不一致，请重新绘制" },
    );
  };
  return (
    <GesturePassword
      {...view}
      style={page}
      interval={2000}
      pattern={{ value: first }}
      onStart={() => setView({ message: "完成后松开手指" })}
      onEnd={judge}
    />
  );
}

export default {
  "设置图案，绘制两次": <NewPattern />,
  "解锁，输入有误": <GesturePassword status="wrong" message="密码错误，还可以再输入3次" pattern={{ visible: false }} style={page} />,
  "只有圆点，无外圈": <GesturePassword outerCircle={false} message="请输入手势密码" pattern={{ visible: false }} style={page} />,
};
