import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Collapsible } from "@/components/baseControls/Collapsible";
import { IM } from "@/uiKit";
import styles from "./ChatPanels.module.css";

export type OpenPanel = "more" | "emotions";

export interface PanelItem {
  name: string;
  icon: string;
  onPress: () => void;
}

interface Props {
  open?: OpenPanel;
  /** The actions in the panel `more`. */
  items: readonly PanelItem[];
  onEmojiSelected: (value: string) => void;
}

const OPENING_MS = 200;

/** The panels below the text field of a chat: further actions, and emojis. */
export function ChatPanels({ open, items, onEmojiSelected }: Props) {
  return (
    <>
      <Collapsible duration={OPENING_MS} collapsed={open !== "more"}>
        <div className={styles.items}>
          {items.map(({ name, icon, onPress }) => (
            <BaseTouchable key={name} className={styles.item} onPress={onPress}>
              <img src={icon} alt="" />
              {name}
            </BaseTouchable>
          ))}
        </div>
      </Collapsible>
      <Collapsible duration={OPENING_MS} collapsed={open !== "emotions"}>
        <IM.EmotionsView onSelected={onEmojiSelected} />
      </Collapsible>
    </>
  );
}
