/*
 * Sample rows for the four kinds of alarm: visits, forwards by friends, the adviser's own shares,
 * and the visitors of a share. The records share one header and moment, and variants are spread
 * from them to show long texts or missing pictures.
 */
import type { ForwardAlarm, ShareAlarm } from "@/net/records/Alarm";
import { Record } from "./Record";
import { Share } from "./Share";
import { SubRecord } from "./SubRecord";
import { Transmit } from "./Transmit";

const ignore = () => {};
const time = "2026-03-08T09:30:00";
const avatar = "/pictures/avatar/周雅琴.svg";
const nickname = "周雅琴";
/**
 * `as const` keeps the type of "SHARE_CHAT" a literal; as a plain string it might not fit the
 * typed records below.
 */
const header = { type: "SHARE_CHAT", title: "稳盈季季鑫一号", respondent: { realm: "PRODUCT" } } as const;
const longTitle = "年终奖到账前，先把这三笔钱留出来：税、保费和过年的开支，最好先放进单独的账户";

const forward: ForwardAlarm = { shareId: "2", avatar, nickname, time, receiverNumber: 3, header };
/**
 * 1830 seconds are shown as 30分30秒.
 */
const share: ShareAlarm = { shareId: "1", time, receiverNumber: 12, totalDuration: 1830, shareNumber: 2, header };
/**
 * The `association` makes the row name the shared thing after the linked article and its title,
 * not after the post itself.
 */
const post = { ...header, title: longTitle, respondent: { realm: "CONTENT" }, association: { realm: "ARTICLE" } };
const visitor = { avatar, nickname, lastViewTime: time, viewNumber: 2, totalDuration: 95, shareNumber: 1 };

export default {
  访客记录: (
    <>
      <Record data={{ avatar, nickname, time, duration: 95, header: { ...header, type: "VIEW" } }} onPress={ignore} />
      <Record
        data={{ nickname: "一个很长很长的微信昵称用来看看会不会换行", time, header: { ...header, title: longTitle } }}
        onPress={ignore}
      />
    </>
  ),
  帮我转发: <Transmit data={forward} onPress={ignore} />,
  我的分享: (
    <>
      <Share data={share} onPress={ignore} />
      <Share data={{ ...share, header: post }} onPress={ignore} />
    </>
  ),
  分享的访客: (
    <>
      <Share data={share} isInner />
      <SubRecord data={visitor} isFromRecord onPress={ignore} />
    </>
  ),
};
