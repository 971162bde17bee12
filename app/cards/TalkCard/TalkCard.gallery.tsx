import { TalkCard } from "./TalkCard";

export default {
  与客户: <TalkCard time="2026-03-08T15:30:00" remindTime={null} content="电话沟通季度持仓，客户对收益满意，希望下月见面再聊。" />,
  与访客: <TalkCard remindTime="2026-03-12T10:00:00" content="发送了教育金规划案例。" />,
};
