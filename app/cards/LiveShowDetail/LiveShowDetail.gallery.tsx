/*
 * Shows LiveShowDetail once with all its parts and once with hardly any.
 */
import { LiveShowDetail } from "./LiveShowDetail";

const ignore = () => {};

/**
 * The attachments cover a short name, a name too long for one line, and none. The second example
 * below has a status text without a `liveStatus`, which gives the flag its fallback colour.
 */
const replay = {
  id: 1,
  title: "海外配置：美元资产还能不能买？汇率、税务与合规路径",
  url: "/pictures/activity/live.svg",
  liveStatus: 4,
  liveStatusStr: "可回看",
  startTimeStr: "2026-12-23 19:30",
  speaker: "林晓雯",
  briefIntroduction: "汇率、税务与合规路径，三位专家一次讲清楚。",
  introduction: "<p>一、<b>利率</b>与汇率</p><ul><li>美债收益率怎么看</li><li>购汇额度与申报</li></ul>",
  liveUrl: "https://live.example/1",
  attachments: [
    { name: "直播讲义.pdf", url: "/files/1.pdf" },
    { name: "美元资产配置常见问题与合规路径说明（二零二六年十二月修订版，仅供内部顾问与客户沟通使用，请勿外传）.pdf", url: "/files/2.pdf" },
    { url: "/files/3.pdf" },
  ],
};

export default {
  "回放，有介绍和附件": <LiveShowDetail data={replay} openLiveShow={ignore} openPdf={ignore} />,
  "没有封面、主讲人和地址": (
    <LiveShowDetail data={{ id: 2, title: "家族信托答疑专场", liveStatusStr: "待定" }} openLiveShow={ignore} openPdf={ignore} />
  ),
};
