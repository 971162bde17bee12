import { Avatar } from "./Avatar";
import { EmotionsView } from "./EmotionsView";
import { Event } from "./Event";
import { InputItem } from "./InputItem";
import { InputView } from "./InputView";
import { Message } from "./Message";
import { MessageImageContent } from "./MessageImageContent";
import { MessageList } from "./MessageList";
import { MessageState } from "./MessageState";
import { MessageTime } from "./MessageTime";
import { UserName } from "./UserName";
import { ZVIMUI } from "./ZVIMUI";

/** All components for chats. */
export const IM = {
  ZVIMUI,
  Avatar,
  Event,
  MessageList,
  Message,
  MessageTime,
  MessageState,
  InputItem,
  InputView,
  UserName,
  MessageImageContent,
  EmotionsView,
};
