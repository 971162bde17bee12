/*
 * Sample data for the course card: one complete course, one whose texts are all too long, and an
 * audio course that has nothing but its id and type.
 */
import { Education } from "./Education";

const open = () => {};

const pension = {
  id: 1,
  type: "VIDEO" as const,
  title: "十分钟读懂养老金第三支柱",
  summary: "税优额度怎么用，什么时候开户最划算。",
  verticalPicUrl: "/pictures/course/1.svg",
  speakerName: "林晓雯",
  courseUpdateTime: "2024-11-02 10:00:00",
};

/**
 * The spread comes first, so the empty picture address replaces the one from `pension`, while `id`
 * and `type` stay the same.
 */
const wordy = {
  ...pension,
  verticalPicUrl: "",
  title: "家庭资产配置的四个账户与三条红线：写给刚成家、刚买房、刚有孩子的年轻客户",
  summary: "从记账开始，到应急金、保障、长期投资，每一步都配有可以直接发给客户的表格与案例，适合第一次见面之后转发。",
  speakerName: "首席投资顾问兼家族办公室服务中心负责人欧阳静怡",
  courseUpdateTime: Date.now(),
};

export default {
  往年更新: <Education data={pension} onPress={open} />,
  "文字过长，默认封面": <Education data={wordy} onPress={open} />,
  "音频，没有资料": <Education data={{ id: 3, type: "AUDIO" }} onPress={open} />,
};
