import { theme } from "@/common/theme";
import { Tracking } from "./Tracking";

const talk = {
  top: "2026-03-08 15:30",
  middle: "电话沟通季度持仓，客户对收益满意，希望下月见面再聊。",
  bottom: "客户 王建国",
};

const welcome = { top: "今天", middle: "系统 | 欢迎使用沟通记录", bottom: "点击右上角的加号添加我的第一条沟通记录" };

export default {
  两次沟通: (
    <>
      <Tracking data={talk} />
      <Tracking data={{ top: "-", middle: "客户到访", bottom: "客户 未实名" }} />
    </>
  ),
  欢迎语: <Tracking data={welcome} middleStyle={{ color: theme.color.title }} bottomStyle={{ color: theme.color.main }} />,
};
