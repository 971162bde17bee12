/*
 * Shows the row with an audio, a video with a long title and no visit count, and a topic without a
 * length, all of them without a picture address.
 */
import { EducationItemRow } from "./EducationItemRow";

const onPress = () => {};

export default {
  音频: (
    <EducationItemRow
      data={{ id: 1, type: "AUDIO", title: "第一讲：先画一张家庭资产表", duration: 3725, visitCounts: 1260 }}
      onPress={onPress}
    />
  ),
  视频: (
    <EducationItemRow
      data={{ id: 2, type: "VIDEO", title: "孩子的教育金，什么时候开始准备都不晚（家长必看的时间表）", duration: 45 }}
      onPress={onPress}
    />
  ),
  专题: <EducationItemRow data={{ id: 3, type: "TOPIC", title: "家庭资产配置十讲", visitCounts: 88 }} onPress={onPress} />,
};
