/*
 * Shows clues before and after their conversion, and with a long nickname.
 */
import { MarketingClue } from "./MarketingClue";

const press = { onPressItem: () => {}, onPressTransform: () => {} };
/**
 * Shared by the three rows, so they differ just in name, picture and `register`, which swaps the
 * button for a label.
 */
const looks = { accessTimes: 12, lastAccessTime: "2026-03-08T15:30:00" };

export default {
  "未转化、已转化、长昵称": (
    <>
      <MarketingClue {...press} data={{ wechatInfoId: "1", nickName: "海阔天空", avatar: "/pictures/avatar/海阔天空.svg", ...looks }} />
      <MarketingClue {...press} data={{ wechatInfoId: "2", nickName: "小确幸", register: true, ...looks }} />
      <MarketingClue {...press} data={{ wechatInfoId: "3", nickName: "一个很长很长的微信昵称用来看看会不会换行", ...looks }} />
    </>
  ),
};
