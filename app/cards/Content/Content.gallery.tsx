/*
 * Shows articles with complete and with missing data.
 */
import { Content } from "./Content";

const article = {
  id: 1,
  title: "降息之后，稳健型客户的资产该往哪里走",
  author: "研究院",
  pictureUrl: "/pictures/article/1.svg",
  releaseTime: "2026-03-05 09:30:00",
};

/**
 * The second one combines the insurance sticker with a long title and author, to show how they are
 * cut off.
 */
export default {
  "有图、没有图、没有时间和作者": (
    <>
      <Content content={article} />
      <Content
        content={{
          ...article,
          pictureUrl: "",
          subscribeCategory: "保险",
          title: "重疾险新规落地满一年：保障范围、理赔速度与保费水平都有哪些看得见的变化，我们整理了六组数据",
          author: "保险产品与理赔服务研究中心联合编辑部特约撰稿人",
        }}
      />
      <Content content={{ id: 3, title: "短标题" }} />
    </>
  ),
};
