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
  /** The height of a footer or tab bar that the panel covers, beyond what its targets need. */
  bottom?: number;
}

/** The panel that asks with whom to share. */
export function Share({ ref, bottom = 50 }: Props) {
  const [content, setContent] = useState<ShareContent>({});
  const [isOpen, setIsOpen] = useState(false);
  const isShown = useRef(false);

  const open = (isWanted: boolean) => {
    isShown.current = isWanted;
    setIsOpen(isWanted);
  };

  useImperativeHandle(ref, () => ({
    show(wanted) {
      setContent(wanted);
      open(true);
    },
  }));

  const pick = (platform: number) => {
    // A tap on another target while the panel leaves is no second share.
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
