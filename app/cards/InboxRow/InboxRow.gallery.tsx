/*
 * Shows inbox rows for a kind of message and for a conversation, with rising numbers of unread
 * messages to cover no badge, one to three digits and the capped form.
 */
import { image } from "@/common/image";
import { Image } from "@/components/Image/Image";
import { RoundPicture } from "@/components/RoundPicture/RoundPicture";
import { InboxRow } from "./InboxRow";

/**
 * `as const` keeps 999 as a literal type, which `maxCount` requires. Of the numbers below, 1280
 * exceeds it and becomes "999+", while 128 is shown in full; with the 99 of `partner`, 128 becomes
 * "99+".
 */
const category = { maxCount: 999, picture: <Image source={image.message.notice} style={{ width: 40, height: 40 }} /> } as const;
const partner = { maxCount: 99, picture: <RoundPicture blank={image.studio.im.defaultAvator} size={44} /> } as const;
const message = { time: "12-24", line: "关于月末资金结算时间调整的通知：本月最后一个工作日", isLast: false, onPress: () => {} };

export default {
  一类消息: [0, 3, 28, 128, 1280].map((unread) => <InboxRow key={unread} {...category} {...message} title="通知" unread={unread} />),
  一个会话: [0, 3, 28, 128].map((unread) => <InboxRow key={unread} {...partner} {...message} title="海阔天空" unread={unread} />),
};
