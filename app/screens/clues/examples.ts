/*
 * Supplies example parameters for opening the screens, keyed by screen name, with a variant after
 * "@" where a screen has several. Entries that need a record from the server are functions that
 * fetch it when called; the others are plain objects. The fetched ones depend on the API having
 * suitable data.
 */
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import type { ShareAlarm } from "@/net/records/Alarm";
import type { Page } from "@/net/records/Page";

/**
 * Shared by the detail and tag examples, so both show the same visitor.
 */
const visitor = { wechatId: "900001", unionid: "union900001", nickName: "海阔天空" };

/**
 * Takes the first clue found for the name. A reply without param or content throws, while an empty
 * list leaves data undefined despite the assertion.
 */
const clue = async (wechatName: string) => ({ data: (await api.getRelatedMarketClueList({ wechatName })).param!.content![0]! });

/** Returns the latest share with a title that somebody has opened. */
const openedShare = <Alarm extends ShareAlarm>(shares?: Page<Alarm>) => ({
  item: shares!.content!.find(({ header, receiverNumber }) => header?.title && receiverNumber)!,
});

export const examples: ScreenExamples<"clues"> = {
  "leads.investor.list": { param: { value: 1001 } },
  "leads.marketing.clue.alarm.share": async () => openedShare((await api.getAlarmShareSelf()).param),
  "leads.marketing.clue.alarm.transmit": async () => openedShare((await api.getAlarmShareOther()).param),
  "leads.marketing.clue.detail": () => clue("小确幸"),
  "leads.marketing.clue.detail@unconverted": () => clue("海阔天空"),
  "leads.marketing.clue.merge": () => clue("海阔天空"),
  "leads.marketing.clue.add.tracking": { investorId: 900001, investorName: "海阔天空" },
  "leads.track.list.search": { searchType: "TRACK_LIST" },
  "leads.track.list.search@new": { searchType: "TRACK_INCREASE" },
  "leads.track.increase.detail": async () => ({ item: (await api.getTodayNew()).param!.content![0]! }),
  "leads.track.detail": { customer: visitor },
  "leads.track.detail@allTags": { customer: { wechatId: "900004", unionid: "union900004", nickName: "岁月静好🌸" } },
  "leads.track.detail@unknown": { customer: {} },
  "leads.track.tag.add": { customer: visitor },
};
