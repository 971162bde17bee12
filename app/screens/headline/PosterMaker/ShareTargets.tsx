import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import styles from "./ShareTargets.module.css";

const targets: { name: WechatTarget; icon: string }[] = [
  { name: "微信好友", icon: image.leads.shareWechat },
  { name: "朋友圈", icon: image.leads.shareMoments },
];

/** The share panel. It lies below the visible area until `PosterMaker` raises the page. */
export function ShareTargets({ isOpen, onPress }: { isOpen: boolean; onPress: (target: WechatTarget) => void }) {
  return (
    <section className={styles.panel} inert={!isOpen} aria-label="分享到">
      <h2>分享到</h2>
      <div className={styles.targets}>
        {targets.map(({ name, icon }) => (
          <BaseTouchable key={name} onPress={() => onPress(name)}>
            <img src={icon} alt="" />
            {name}
          </BaseTouchable>
        ))}
      </div>
    </section>
  );
}
