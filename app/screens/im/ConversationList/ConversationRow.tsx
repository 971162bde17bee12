/*
 * Turns a conversation into the props of `InboxRow`, with a dash for a missing title or time. Only
 * one-to-one chats show a portrait, and other types get the 群 badge. `isLast` and `onPress` pass
 * through unchanged.
 */
import { InboxRow } from "@/cards/InboxRow/InboxRow";
import { image } from "@/common";
import { useToday } from "@/components/useToday";
import { ImModule } from "@/native/chat/ImModule";
import type { ImConversation } from "@/net/records/ImConversation";
import { RoundPicture } from "@/uiKit";
import { timeText } from "./timeText";
import styles from "./ConversationRow.module.css";

interface Props {
  conversation: ImConversation;
  isLast: boolean;
  onPress: () => void;
}

export function ConversationRow({ conversation, ...rest }: Props) {
  useToday();
  const { convType, title, avatarUrl, time, subTitle, unReadNum } = conversation;
  // Requests twice the displayed size, 88 pixels for 44, which keeps the picture sharp on dense
  // displays.
  const portrait = <RoundPicture uri={avatarUrl} blank={image.studio.im.defaultAvator} size={44} pixels={88} />;
  return (
    <InboxRow
      {...rest}
      picture={convType === ImModule.TIM_C2C ? portrait : <span className={styles.group}>群</span>}
      unread={unReadNum}
      maxCount={99}
      title={title || "-"}
      time={timeText(time) || "-"}
      lastMessage={subTitle}
    />
  );
}
