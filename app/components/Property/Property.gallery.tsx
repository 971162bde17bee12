/*
 * Shows a header with tags above figures, a light header with a single text, and a header without
 * figures.
 */
import { Property } from "./Property";

/**
 * Shared by the first two examples; the third has no body.
 */
const body = {
  left: { value: "560万元", name: "在管资产" },
  middle: { value: "4笔", name: "持有产品" },
  right: { value: "2021-03-18", name: "首次签约" },
  visibleDivider: true,
};

export default {
  标签与数字: <Property data={{ header: { name: "周雅琴", type: "tag", values: ["稳健型", "已实名", "高净值"] }, body }} />,
  浅色标题: <Property data={{ header: { name: "传承系列标准版", theme: "light", values: "家族信托 · 1000万元起" }, body }} />,
  只有标题: <Property theme="light" data={{ header: { name: "远见成长混合二期", type: "tag", values: ["私募基金", "中高风险"] } }} />,
};
