/*
 * Shows the short course row with each of its three icons, with a count of 0, and for a course
 * that has neither type nor count.
 */
import { EducationHomeItem } from "./EducationHomeItem";

const open = () => {};

export default {
  "音频、视频、专题，没有种类和观看数": (
    <>
      <EducationHomeItem data={{ id: 1, type: "AUDIO", title: "十分钟读懂养老金第三支柱", visitCounts: 1280 }} onPress={open} />
      <EducationHomeItem
        data={{ id: 2, type: "VIDEO", title: "家庭资产配置的四个账户与三条红线：写给刚成家的年轻客户", visitCounts: 36 }}
        onPress={open}
      />
      <EducationHomeItem data={{ id: 3, type: "TOPIC", title: "保险入门", visitCounts: 0 }} onPress={open} />
      <EducationHomeItem data={{ id: 4, title: "尚未分类" }} onPress={open} />
    </>
  ),
};
