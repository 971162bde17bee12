/*
 * Draws the tab view in three settings: pages of different kinds under one head, tabs in the
 * colours of a portfolio, and tabs on the left with a delayed head. The contacts are computed from
 * their row number after a short wait, so paging and refreshing work without a server and a page
 * has the same rows each time. The elements are created once, when the module loads, so inline
 * arrays such as `passData={[]}` keep their identity and `RowRequests` doesn't take them for new
 * rows.
 */
import { gradientColors } from "@/common/gradientColors";
import { image } from "@/common/image";
import { theme } from "@/common/theme";
import { ParallaxList } from "../ParallaxList/ParallaxList";
import { PullToRefresh } from "../PullToRefresh/PullToRefresh";
import { TabPage } from "../TabPages/TabPage";
import { ParallaxScrollTabView } from "./ParallaxScrollTabView";

interface Contact {
  date: string;
  text: string;
}

const { primary, divider, subTitle } = theme.color;
const subjects = ["回访产品到期安排", "讲解季度资产报告", "确认风险测评结果", "邀请参加线下沙龙", "沟通子女教育金规划"];
const white = { background: "#fff" };
const viewStyle = { height: 560 };
const underline = { width: 28, height: 2 };

const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * Pages count from 0, the list's default. Pages 0 and 1 are full and page 2 has 7 rows, so with 20
 * rows per page the list ends after 47.
 */
async function getContacts({ page, pageSize }: { page: number; pageSize: number }) {
  await wait(600);
  const rows = Array.from({ length: page < 2 ? pageSize : 7 }, (_, index): Contact => {
    const number = page * pageSize + index;
    // Goes back three days per row and one month after every eight rows: row 0 is day 28 of month
    // 9, row 7 is day 7, and row 8 is day 28 of month 8. The last row, 46, falls in month 4, so
    // the month keeps a single digit after the fixed zero.
    return {
      date: `2024-0${9 - Math.floor(number / 8)}-${String(28 - (number % 8) * 3).padStart(2, "0")}`,
      text: subjects[number % subjects.length]!,
    };
  });
  return { success: true, param: { content: rows } };
}

/**
 * The portfolio sample uses it too, with the name of a category in `date`.
 */
const drawContact = ({ date, text }: Contact) => (
  <div style={{ display: "flex", justifyContent: "space-between", padding: 14, borderBottom: `1px solid ${divider}` }}>
    <span>{text}</span>
    <time style={{ color: subTitle, fontSize: 12 }}>{date}</time>
  </div>
);

const customer = (
  <div style={{ display: "flex", alignItems: "center", gap: 14, height: 140, padding: 20, background: primary, color: "#fff" }}>
    <img src={image.blank.avatar} alt="" width={56} height={56} />
    <div>
      <b style={{ fontSize: 20 }}>沈嘉禾</b>
      <p style={{ margin: "6px 0 0", fontSize: 13 }}>稳健型 · 累计签约 860万元</p>
    </div>
  </div>
);

const holdings = ["稳盈180天 3号　200万元", "远见成长混合二期　300万元", "岁岁金养老年金　60万元"];

/**
 * The order matters for `lineColors`, which blends each category into the next. `slice(1)` shifts
 * the indexes by one, so `plan[index]` is the category before the one whose `color` is read: three
 * categories give two gradients, from the first to the second and from the second to the third.
 */
const plan = [
  { name: "固定收益", ratio: 45, color: "#3e7bfa" },
  { name: "权益投资", ratio: 30, color: "#f7a23b" },
  { name: "保险保障", ratio: 25, color: "#2fb98a" },
];

/**
 * A tab label made of elements instead of text. The colour is set on the label itself, so it wins
 * over a text colour inherited from the tab.
 */
const share = ({ name, ratio, color }: (typeof plan)[number]) => (
  <span style={{ display: "block", color, fontSize: 13, lineHeight: 1.3 }}>
    {name}
    <br />
    {ratio}%
  </span>
);

export default {
  客户详情: (
    <ParallaxScrollTabView
      containerStyle={viewStyle}
      renderHeaderItem={customer}
      refreshControl={<PullToRefresh onRefresh={() => wait(800)} />}
      childContainerStyle={white}
      tabUnderlineStyle={underline}
    >
      <ParallaxList tabLabel="沟通记录" api={getContacts} renderItem={drawContact} empty={{ title: "暂无沟通记录" }} />
      <TabPage tabLabel="持有产品">
        {holdings.map((text) => (
          <div key={text} style={{ padding: 14, borderBottom: `1px solid ${divider}` }}>
            {text}
          </div>
        ))}
      </TabPage>
      <ParallaxList tabLabel="附件" passData={[]} empty={{ title: "暂无附件", source: image.blank.document }} />
    </ParallaxScrollTabView>
  ),
  "资产配置方案，头部留下一截": (
    <ParallaxScrollTabView
      containerStyle={viewStyle}
      renderHeaderItem={customer}
      headerStopTop={50}
      childContainerStyle={white}
      tabUnderlineStyle={underline}
      lineColors={plan.slice(1).map(({ color }, index) => gradientColors(plan[index]!.color, color, 100))}
    >
      {plan.map((category) => (
        <ParallaxList
          key={category.name}
          tabLabel={share(category)}
          passData={subjects.map((text) => ({ text, date: category.name }))}
          renderItem={drawContact}
        />
      ))}
    </ParallaxScrollTabView>
  ),
  "标签靠左，头部慢慢离开": (
    <ParallaxScrollTabView
      containerStyle={viewStyle}
      renderHeaderItem={customer}
      parallaxType="delay"
      childContainerStyle={white}
      tabBarStyle={{ height: 40, justifyContent: "flex-start" }}
      tabActivityTextStyle={{ color: theme.color.title, fontSize: 20 }}
      tabUnderlineStyle={underline}
    >
      <ParallaxList tabLabel="推荐" api={getContacts} renderItem={drawContact} />
      <ParallaxList tabLabel="资讯" api={getContacts} renderItem={drawContact} />
    </ParallaxScrollTabView>
  ),
};
