import { notBuilt } from "../notBuilt";

/** The chat kit. */
export const IM = {
  ZVIMUI: notBuilt("ZVIMUI"),
  Avatar: notBuilt("Avatar"),
  Event: notBuilt("Event"),
  MessageList: notBuilt("MessageList"),
  Message: notBuilt("Message"),
  MessageTime: notBuilt("MessageTime"),
  MessageState: notBuilt("MessageState"),
  InputItem: notBuilt("InputItem"),
  InputView: notBuilt("InputView"),
  UserName: notBuilt("UserName"),
  MessageImageContent: notBuilt("MessageImageContent"),
  EmotionsView: notBuilt("EmotionsView"),
};
