import { useImperativeHandle, useRef, useState, type Ref } from "react";
import { enumType } from "@/common/enumType";
import { Overlay } from "../Overlay/Overlay";
import { shareSheetStyles } from "../ShareSelector/shareSheetStyles";
import { ShareTarget } from "../ShareSelector/ShareTarget";
import { shareLink, sendLinkCard } from "./shareLink";
import type { ShareContent, SharePanel } from "./SharePanel";
import styles from "./Share.module.css";

const { WX, WX_CIRCLE } = enumType.sharePlatform;

const targets = [
  { bit: 1, name: "微信好友", icon: shareSheetStyles.icFriend, platform: WX },
  { bit: 2, name: "朋友圈", icon: shareSheetStyles.icNetwork, platform: WX_CIRCLE },
];

interface Props {
  ref?: Ref<SharePanel>;
  /** The height of the footer or tab bar that the panel covers. The panel is extended by this height. */
  bottom?: number;
}

/** A panel with the places to share to. */
export function Share({ ref, bottom = 50 }: Props) {
  const [content, setContent] = useState<ShareContent>({});
  const [isOpen, setIsOpen] = useState(false);
  const isShown = useRef(false);

  const open = (isOpening: boolean) => {
    isShown.current = isOpening;
    setIsOpen(isOpening);
  };

  useImperativeHandle(ref, () => ({
    show(newContent) {
      setContent(newContent);
      open(true);
    },
  }));

  const pick = (platform: number) => {
    // Ignores a tap on another target while the panel closes.
    if (!isShown.current) return;
    open(false);
    if (content.pressItem) return content.pressItem();
    content.callback?.(platform);
    sendLinkCard(content, platform);
  };

  const { options = 7, shareStyle: { bottom: covered = bottom, ...shareStyle } = {} } = content;
  const height = typeof covered === "number" ? `${covered}px` : covered;
  return (
    <Overlay isOpen={isOpen} onDismiss={() => open(false)}>
      <div className={styles.panel} style={{ paddingBlock: `calc(${height} / 2)`, ...shareStyle }}>
        <div className={styles.targets}>
          {targets.map(
            ({ bit, name, icon, platform }) =>
              (options & bit) !== 0 && <ShareTarget key={name} name={name} icon={icon} onPress={() => pick(platform)} />,
          )}
        </div>
      </div>
    </Overlay>
  );
}

Share.share = shareLink;
