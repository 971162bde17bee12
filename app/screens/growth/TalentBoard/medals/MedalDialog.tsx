import { useEffect, useState } from "react";
import { image, track } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Overlay } from "@/components/Overlay/Overlay";
import type { MedalTier } from "./rankSort";
import { VisitorsPassed } from "./VisitorsPassed";
import styles from "./MedalDialog.module.css";

interface Props {
  /** The medal to announce. If it is missing, the dialog is closed. */
  tier: MedalTier | undefined;
  /** Opens the screen that shares the medal. The dialog stays open below that screen. */
  onShare: (tier: MedalTier) => void;
  onClose: () => void;
}

const report = (what: "show" | "share") => track.point({ config: { _name: "honorcard" } }, what);

/** Announces a new medal. Tracks when it is shown and shared. */
export function MedalDialog({ tier, onShare, onClose }: Props) {
  // Keeps the medal until the closing animation has ended.
  const [shown, setShown] = useState(tier);
  if (tier && tier !== shown) setShown(tier);
  useEffect(() => {
    if (tier) report("show");
  }, [tier]);

  const share = (medal: MedalTier) => {
    report("share");
    onShare(medal);
  };
  return (
    <Overlay isOpen={tier !== undefined} onDismiss={onClose} place="center" fades maskOpacity={0.76} label="恭喜获得成就">
      {shown && <Medal tier={shown} onShare={() => share(shown)} onClose={onClose} />}
    </Overlay>
  );
}

const Medal = ({ tier, onShare, onClose }: { tier: MedalTier; onShare: () => void; onClose: () => void }) => (
  <div className={styles.card}>
    <BaseTouchable className={styles.close} aria-label="关闭" onPress={onClose}>
      <img src={image.talent.honor.off} alt="" />
    </BaseTouchable>
    <h2>恭喜获得成就</h2>
    <img className={styles.medal} src={tier.icon} alt={tier.title} />
    {tier.showTitle && <strong>{tier.title}</strong>}
    <VisitorsPassed visitors={tier.visitors} />
    <BaseTouchable className={styles.share} onPress={onShare}>
      分享成就
    </BaseTouchable>
  </div>
);
