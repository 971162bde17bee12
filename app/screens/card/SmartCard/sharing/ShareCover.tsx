/*
 * Presents the card with the share buttons while the parent holds the open state. Each opening
 * runs `prepare` on one `CardShares`, which renews a code that has already gone out and reloads
 * the card unless the adviser is independent. The chosen target then goes to `share`, which takes
 * its pictures from the copies drawn outside the overlay.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { CardHolder } from "@/cards/cardLibrary";
import { image } from "@/common";
import { Overlay } from "@/components/Overlay/Overlay";
import type { ShareAction } from "@/components/ShareSelector/ShareAction";
import { PictureCopy, ShareSelector, type Screen } from "@/uiKit";
import { CardShares, type CardTarget } from "./CardShares";
import { CardThumbnail } from "./CardThumbnail";
import { SharedCard } from "./SharedCard";
import styles from "./ShareCover.module.css";

const { shareWechat, shareMoments, download } = image.leads;

/**
 * `CardShares` decides by these names how to send the card, so they are more than labels.
 */
const actions: (ShareAction & { name: CardTarget | "分享名片" | "取消" })[] = [
  { name: "分享名片", type: "title" },
  { name: "微信好友", type: "vertical", icon: shareWechat },
  { name: "朋友圈", type: "vertical", icon: shareMoments },
  { name: "保存图片", type: "vertical", icon: download },
  { name: "取消", type: "cancel" },
];

interface Props {
  host: Screen;
  holder: CardHolder;
  isOpen: boolean;
  /**
   * Has to set `isOpen` to false in the parent, because the cover can't close itself.
   */
  onClose: () => void;
}

/** Shows how the card goes out, and offers where to. It stays open for the next share. */
export function ShareCover({ host, holder, isOpen, onClose }: Props) {
  // Kept for the life of the cover, so that it still knows after a reopening which code went out
  // last.
  const [shares] = useState(() => new CardShares(host));
  // Reads the latest `holder` without being a dependency of the effect, so a new holder alone
  // doesn't start another preparation.
  const prepare = useEffectEvent(() => shares.prepare(holder));
  useEffect(() => {
    if (isOpen) prepare();
  }, [isOpen]);

  return (
    <>
      <Overlay isOpen={isOpen} onDismiss={onClose} maskOpacity={0.6} label="分享名片">
        <div className={styles.cover}>
          <div className={styles.preview}>
            <SharedCard holder={holder} code={shares.code} />
          </div>
          <ShareSelector actions={actions} onAction={({ name }) => (name === "取消" ? onClose() : void shares.share(name as CardTarget))} />
        </div>
      </Overlay>
      <PictureCopy ref={shares.picture}>
        <SharedCard holder={holder} code={shares.code} />
      </PictureCopy>
      <PictureCopy ref={shares.thumbnail}>
        <CardThumbnail holder={holder} />
      </PictureCopy>
    </>
  );
}
