import { image } from "@/common/image";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { RoundPicture } from "@/uiKit";

const SIZE = 42;

export const avatarContent = ({ fromImage }: ChatMessage) => (
  <RoundPicture uri={fromImage} blank={image.studio.im.defaultAvator} size={SIZE} pixels={2 * SIZE} />
);
