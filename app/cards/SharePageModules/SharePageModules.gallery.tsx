import { exampleServices } from "../RelatedProduct/exampleServices";
import type { CalendarBlock, CommonBlock, FinanceBlock, OverviewBlock, StockBlock } from "./PageBlock";
import { ADShow, Calendar, Card, Common, Finance, Overview, Product, Slogan, Stock } from "./SharePageModules";

const pictureOf = (kind: string, name: string) => `/pictures/${kind}/${encodeURIComponent(name)}.svg`;

const ignore = () => {};
const toggled = { onHideAction: ignore };
const posterWidth = 289;
const user = { name: "林晓峰" };

const long =
  "央行以利率招标方式开展逆回购操作，维护月末流动性合理充裕。分析人士认为，资金面整体平稳，市场利率围绕政策利率窄幅波动，对消费与制造业的信贷支持力度仍将加大。";

const calendar: CalendarBlock = {
  type: "CALENDAR",
  calendarSmall: pictureOf("cover", "早安"),
  calendarTitle: "不积跬步，无以至千里",
  calendarContent: "投资如远行，方向比速度重要。",
};
const longCalendar = { ...calendar, calendarTitle: long, calendarContent: long };

const items = [
  { id: 1, title: "社会消费品零售总额同比增速回升", content: "服务消费增长快于商品消费，线下客流恢复明显。", url: "/news/1" },
  { id: 2, title: long.slice(0, 44), content: `${long}\n${long}`, url: "/news/2" },
  { id: 3, title: "一条短讯", content: "没有全文。" },
];

const overview: OverviewBlock = { type: "OVERVIEW", id: 1, title: "今日速览", items };
const common: CommonBlock = { id: 4, title: "宏观要闻", items };
const finance: FinanceBlock = {
  type: "FINANCE",
  id: 2,
  title: "财经头条",
  editable: true,
  items: [{ ...items[0]!, templateIdRelated: "TM", comments: [{ comment: "消费回暖，可以关注相关的基金。" }] }],
};
const longFinance: FinanceBlock = { ...finance, items: [{ ...items[1]!, comments: [{ comment: long }] }] };
const stock: StockBlock = {
  type: "STOCK",
  id: 3,
  title: "市场行情",
  date: "2024-12-23",
  items: [
    { index_name: "000001.SH", now: 3367.99, change: 16.72, pct_change: 0.005 },
    { index_name: "399001.SZ", now: "10646.6212", change: -12.5, pct_change: -0.0012 },
    { index_name: "HSI.HI", now: 20_098.29, change: 0, pct_change: 0 },
    { index_name: "SPX.GI", now: 5930.85, change: 63.77, pct_change: 0.0109 },
    { index_name: "XAUUSD.FX", now: 2622.91, change: -1.05, pct_change: -0.0004 },
  ],
};

export default {
  日历: <Calendar data={calendar} onShare={ignore} {...toggled} />,
  "日历，文字很长": <Calendar data={longCalendar} onShare={ignore} {...toggled} />,
  "日历，已隐藏": <Calendar data={{ ...calendar, hide: true }} onShare={ignore} {...toggled} />,
  日历图片上的文字: (
    <div style={{ width: 255, paddingTop: 40, background: "#4a7ab5" }}>
      <Calendar data={longCalendar} isShare />
    </div>
  ),
  名片: <Card data={{ type: "CARD" }} toast={ignore} {...toggled} />,
  "名片，已隐藏": <Card data={{ type: "CARD", hide: true }} toast={ignore} {...toggled} />,
  速览: <Overview data={overview} {...toggled} />,
  "速览，已隐藏": <Overview data={{ ...overview, hide: true }} {...toggled} />,
  海报上的速览: <Overview data={overview} posterWidth={posterWidth} />,
  头条: <Finance data={finance} user={user} {...toggled} />,
  "头条，已隐藏": <Finance data={{ ...finance, hide: true }} user={user} {...toggled} />,
  "头条，没有观点": <Finance data={{ ...finance, items }} user={user} {...toggled} />,
  海报上的头条: <Finance data={longFinance} user={user} posterWidth={posterWidth} />,
  行情: <Stock data={stock} {...toggled} />,
  "行情，已隐藏": <Stock data={{ ...stock, hide: true }} {...toggled} />,
  海报上的行情: <Stock data={stock} posterWidth={posterWidth} />,
  资讯: <Common data={common} {...toggled} />,
  "资讯，已隐藏": <Common data={{ ...common, hide: true }} {...toggled} />,
  海报上的资讯: <Common data={{ ...common, items: items.slice(1, 2) }} posterWidth={posterWidth} />,
  广告: <ADShow data={{ type: "ADSHOW", picture: pictureOf("banner", "投资者教育") }} onPress={ignore} {...toggled} />,
  "广告，已隐藏": (
    <ADShow data={{ type: "ADSHOW", picture: pictureOf("banner", "投资者教育"), hide: true }} onPress={ignore} {...toggled} />
  ),
  还没有推荐服务: <Product data={{ title: "推荐服务", product: [] }} onAdd={ignore} onShow={ignore} />,
  推荐服务: (
    <Product
      data={{ title: "推荐服务", product: [{ entry: { realm: "PRODUCT", entity: exampleServices.trust } }] }}
      onAdd={ignore}
      onShow={ignore}
    />
  ),
  标题: <Slogan title="推荐服务" />,
};
