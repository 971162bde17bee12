import { image } from "@/common/image";
import type { User } from "@/common/User";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { IM, RoundPicture } from "@/uiKit";

const AVATAR = 42;

export const avatarContent = ({ fromImage }: ChatMessage) => (
  <RoundPicture uri={fromImage} blank={image.studio.im.defaultAvator} size={AVATAR} pixels={2 * AVATAR} />
);

/** Draws the messages that bring a picture by its address. All others are the chat window's own matter. */
export const customRowFor = (user: User | undefined) => (message: ChatMessage) =>
  message.msgType === "image" && (
    <IM.Message
      {...message}
      user={user}
      avatarContent={avatarContent}
      messageContent={() => <IM.MessageImageContent mediaPath={message.mediaPath} />}
    />
  );
