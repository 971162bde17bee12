import type { Calendar } from "./calendar";
import { firstId } from "./examples";

/** An article by the platform, which advisers forward under their own name. */
export interface GeneratedArticle {
  id: number;
  title: string;
  summary: string;
  /** Empty if there is no author. */
  author: string;
  time: number;
  /** HTML. */
  content: string;
}

const lines: readonly Omit<GeneratedArticle, "id" | "time">[] = [
  {
    title: "利率 < 2% 的日子里，活钱、稳钱 & 长钱各放哪里",
    summary: "先把钱按用途分成三份，再谈收益。",
    author: "天维财富研究院",
    content: `
<p>存款利息越来越少，很多家庭的第一反应是“换一家银行”。其实更该做的，是先问自己：这笔钱什么时候要用？</p>
<h2>活钱：三个月的家用</h2>
<p>放在随取随用的地方。它的任务是让您睡得着，不是赚钱。</p>
<h2>稳钱：三年内的计划</h2>
<p>装修、换车、孩子留学的第一年学费，适合期限匹配的固定收益产品。</p>
<h2>长钱：五年以上不动</h2>
<p>养老和传承的钱，才有时间承受波动。也正因为有波动，别把全部家当都放进来。</p>`,
  },
  {
    title: "父母的养老钱，怎么管才不伤感情",
    summary: "三句开场白，帮您把这件难开口的事聊下去。",
    author: "陈立言",
    content: `
<p>跟父母谈钱，最怕听起来像“惦记”。不妨从自己说起，从小事说起：</p>
<ul><li>“我最近在整理家里的保单，您的放在哪儿了？”</li><li>“下次去医院，医保卡和病历要到哪个抽屉里找？”</li><li>“存单快到期了吧？我陪您去一趟银行。”</li></ul>
<p>先帮他们把存折、保单、医保卡的位置记下来，再谈账户怎么管，常常就顺理成章了。</p>
<blockquote>管钱之前，先管好安心。</blockquote>`,
  },
  {
    title: "基金跌了百分之十，该加仓、该止损，还是该去散步？写给每一位盯着账户睡不着的投资人",
    summary: "",
    author: "天维财富研究院",
    content: `
<p>先别急着操作。翻出买入那天写下的理由：如果理由还在，不必因为一天的涨跌改变计划；如果理由已经不在，就该和理财师谈谈要不要调整。</p>
<ul><li>这笔钱三年内要用吗？</li><li>它占家庭资产的几成？</li><li>当初为什么买它？</li></ul>`,
  },
  {
    title: "孩子的零花钱，是第一堂理财课",
    summary: "三个信封，教会孩子花钱、存钱和分享。",
    author: "",
    content: `
<p>准备三个信封：一个写“现在花”，一个写“以后用”，一个写“送给别人”。比例让孩子自己定，大人只负责不插嘴。</p>
<p>一年以后再打开“以后用”，您会发现，孩子比想象中更会打算。</p>`,
  },
];

export function seedGeneratedArticles(calendar: Calendar): GeneratedArticle[] {
  return lines.map((line, index) => ({
    ...line,
    id: firstId.generatedArticle + index,
    time: calendar.workdaysAgo(2 + index * 3, 9, 12 + index * 9),
  }));
}
