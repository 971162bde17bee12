/*
 * Shows the block once with text and once with files.
 */
import { image } from "@/common/image";
import { ContentBlock } from "./ContentBlock";

/**
 * The first file has no icon, so it gets the PDF one.
 */
const files = [
  { name: "活动手册.pdf", onPress: () => {} },
  { name: "往期回顾：家族信托与税务筹划专场（完整录像）", icon: image.icon.video, onPress: () => {} },
];

export default {
  文字: <ContentBlock title="介绍" html="<p>三位专家一次讲清楚<b>利率</b>与汇率。</p>" />,
  文件: <ContentBlock title="附件" files={files} />,
};
