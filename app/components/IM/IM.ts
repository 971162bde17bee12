import { notBuilt } from "../notBuilt";
import { InputItem } from "./InputItem";
import { InputView } from "./InputView";
import { MessageList } from "./MessageList";
import { ZVIMUI } from "./ZVIMUI";

/** The chat kit. */
export const IM = {
  ZVIMUI,
  Avatar: notBuilt("Avatar"),
  Event: notBuilt("Event"),
  MessageList,
  Message: notBuilt("Message"),
  MessageTime: notBuilt("MessageTime"),
  MessageState: notBuilt("MessageState"),
  InputItem,
  InputView,
  UserName: notBuilt("UserName"),
  MessageImageContent: notBuilt("MessageImageContent"),
  EmotionsView: notBuilt("EmotionsView"),
};
