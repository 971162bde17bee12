/*
 * Sample courses for each layout of `Course`, chosen so that together they show the optional parts
 * both present and missing. The examples for tiles, history and topic lists use differently shaped
 * data, because each layout reads its own properties. Only the edited history needs state, so it
 * is a component of its own.
 */
import { useState } from "react";
import { Course } from "./Course";

/**
 * The titles are Chinese, so they are encoded to be valid in a path.
 */
const cover = (title: string) => `/pictures/cover/${encodeURIComponent(title)}.svg`;
const open = () => {};

const article = { title: "家族信托的三种常见架构", avatar: cover("家族信托"), type: 1, readNum: 1286, likeNum: 86, isFabulous: 1 };
const video = { title: "如何与客户谈资产配置", avatar: cover("资产配置"), type: 2, readNum: 3402, likeNum: 215, isFabulous: 0 };
/**
 * Type 4 makes the tile show `topicNums` over the picture.
 */
const topic = {
  title: "新人顾问三十天成长营，从第一通电话到第一单",
  avatar: cover("成长营"),
  type: 4,
  readNum: 972,
  likeNum: 40,
  topicNums: 6,
};

const lesson = {
  title: "客户沟通实务：怎样把风险讲清楚，又不吓跑客户",
  pictureUrl: cover("客户沟通"),
  type: 2,
  playSeconds: 3_723_000,
  classSeq: 3,
  duration: 4530,
  media: 2,
};
/**
 * The position is a string here, which the row converts: "83000" ms is 01:23. Without `media` the
 * length gets the audio icon.
 */
const sound = { title: "早间宏观十分钟", pictureUrl: cover("宏观"), type: 3, playSeconds: "83000", duration: 612 };
/**
 * Has no duration, so no length is drawn over the picture.
 */
const reading = { title: "基金销售适当性新规解读", pictureUrl: cover("新规"), type: 1, playSeconds: 0 };

const lecture = {
  title: "第一讲　认识净值型产品",
  pictureUrl: cover("净值"),
  summary: "从预期收益到净值波动，客户最常问的五个问题，以及怎样用一张图回答它们。",
  author: "沈嘉宁",
  type: 2,
};
const text = { title: "第二讲　读懂产品说明书", pictureUrl: cover("说明书"), summary: "逐条对照风险揭示。", author: "研究部", type: 1 };
const plain = { title: "第三讲　课后练习", summary: "二十道选择题，随时可以重做。", type: 1 };

const tiles = { display: "flex", flexWrap: "wrap", background: "#fff" } as const;

/**
 * `Course` only displays `checked`, so the marks are kept here.
 */
function EditedHistory() {
  const [checked, setChecked] = useState([true, false]);
  const flip = (index: number) => () => setChecked(checked.map((isChecked, at) => (at === index ? !isChecked : isChecked)));
  return [lesson, sound].map((course, index) => (
    <Course key={course.title} type="horizontal" edit enableCheckBox data={course} checked={checked[index]} onCheck={flip(index)} />
  ));
}

export default {
  "两列，课程与专题": (
    <div style={tiles}>
      <Course data={video} onPress={open} />
      <Course data={topic} onPress={open} />
    </div>
  ),
  显示点赞数: (
    <div style={tiles}>
      <Course showLikeNumber data={article} onPress={open} />
      <Course showLikeNumber data={video} onPress={open} />
    </div>
  ),
  观看历史: [lesson, sound, reading].map((course) => <Course key={course.title} type="horizontal" data={course} onPress={open} />),
  "观看历史，编辑中": <EditedHistory />,
  专题的课程: [lecture, text, plain].map((course) => <Course key={course.title} type="topic" data={course} onPress={open} />),
};
