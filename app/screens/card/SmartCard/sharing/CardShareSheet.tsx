/*
 * Connects the share buttons and the card's pictures to one `CardSharing`. The parent calls `show`
 * through the ref, which opens the overlay, mounts the hidden copies and prepares the card. A
 * chosen action goes to `shares.share`, which takes its pictures from those copies and not from
 * the preview, since `Fitted` may have scaled that down.
 */
import { startTransition, useImperativeHandle, useState, type Ref } from "react";
import type { CardStore } from "@/cards/cardLibrary";
import { image } from "@/common";
import { Overlay } from "@/components/Overlay/Overlay";
import type { ShareAction } from "@/components/ShareSelector/SHARE_ACTIONS";
import { PictureCopy, ShareSelector, type Screen } from "@/uiKit";
import { CardSharing, type CardTarget } from "./CardSharing";
import { CardThumbnail } from "./CardThumbnail";
import { Fitted } from "./Fitted";
import { SharedCard } from "./SharedCard";
import styles from "./CardShareSheet.module.css";

const { shareWechat, shareMoments, download } = image.leads;

/**
 * The names are labels and keys at once: `onAction` compares them with "取消", and `CardSharing`
 * chooses the way of sharing by them. A changed label has to be changed there too.
 */
const actions: (ShareAction & { name: CardTarget | "分享名片" | "取消" })[] = [
  { name: "分享名片", type: "title" },
  { name: "微信好友", type: "vertical", icon: shareWechat },
  { name: "朋友圈", type: "vertical", icon: shareMoments },
  { name: "保存图片", type: "vertical", icon: download },
  { name: "取消", type: "cancel" },
];

export interface CardShareSheetHandle {
  show(): void;
}

interface Props {
  ref: Ref<CardShareSheetHandle>;
  host: Screen;
  cardStore: CardStore;
}

/** Shows the card as it will be shared, and offers to send or save it. Stays open after a share. */
export function CardShareSheet({ ref, host, cardStore }: Props) {
  // Created once per mounted sheet, because it holds the refs, the current code and the lock
  // against overlapping shares, which must survive renders.
  const [shares] = useState(() => new CardSharing(host));
  const [isOpen, setIsOpen] = useState(false);
  // Never set back, so the copies stay mounted after the sheet is closed and needn't be built
  // again.
  const [hasCopies, setHasCopies] = useState(false);
  const close = () => setIsOpen(false);

  useImperativeHandle(ref, () => ({
    show() {
      setIsOpen(true);
      // Shows the preview first, because the copies for the pictures take a while to draw.
      startTransition(() => setHasCopies(true));
      // Runs on every call, even if the sheet is already open, so a repeated `show` reloads the
      // card.
      shares.prepare(cardStore);
    },
  }));

  return (
    <>
      <Overlay isOpen={isOpen} onDismiss={close} maskOpacity={0.6} label="分享名片">
        <div className={styles.cover}>
          <div className={styles.preview}>
            <Fitted>
              <SharedCard cardStore={cardStore} code={shares.code} />
            </Fitted>
          </div>
          <ShareSelector actions={actions} onAction={({ name }) => (name === "取消" ? close() : void shares.share(name as CardTarget))} />
        </div>
      </Overlay>
      {hasCopies && (
        <>
          <PictureCopy ref={shares.picture}>
            <SharedCard cardStore={cardStore} code={shares.code} />
          </PictureCopy>
          <PictureCopy ref={shares.thumbnail}>
            <CardThumbnail cardStore={cardStore} />
          </PictureCopy>
        </>
      )}
    </>
  );
}
