import { useEffect, useRef } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Share } from "./Share";
import type { ShareContent, SharePanel } from "./SharePanel";

const card = { title: "稳盈三号", text: "近一年业绩比较基准4.2%，本周五截止预约", url: "https://www.example.com/products/3" };

/** A page with the panel already open. */
function Page(content: ShareContent) {
  const panel = useRef<SharePanel>(null);
  const show = () => panel.current?.show({ ...card, ...content });
  const first = useRef(show);
  useEffect(() => first.current(), []);
  return (
    <div style={{ height: 360, padding: 14 }}>
      <BaseTouchable onPress={show} style={{ color: "var(--color-primary)" }}>
        再次分享
      </BaseTouchable>
      <Share ref={panel} />
    </div>
  );
}

export default {
  贴着下边缘: <Page shareStyle={{ bottom: 0 }} />,
  默认位置: <Page />,
  只给微信好友: <Page options={1} shareStyle={{ bottom: 0 }} />,
};
