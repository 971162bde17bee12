import type { CSSProperties, ReactNode } from "react";
import { style } from "@/common/style";
import { theme } from "@/common/theme";
import type { ApiResult, Paging } from "@/net/call";
import { FlatList, type ListEntry } from "./FlatList";

interface Visit {
  name: string;
  product: string;
  remark?: string;
}

const names = ["陈思远", "林若曦", "赵明哲", "黄雅琴", "周子墨", "吴佩珊", "郑博文"];
const products = ["稳健增利一号", "环球配置精选", "家族信托服务", "年金保险计划"];
const remark = "客户希望先了解近三年的净值表现与赎回安排，下周三下午三点到访，请提前准备资产配置建议书。";
const visits = Array.from({ length: 50 }, (_, index): Visit => ({
  name: names[index % names.length]!,
  product: products[index % products.length]!,
  remark: index % 3 === 1 ? remark : undefined,
}));

const soon = <Reply,>(reply: Reply) => new Promise<Reply>((resolve) => setTimeout(resolve, 600, reply));
const pageOf = ({ pageNo = 1, pageSize = 20 }: Paging): ApiResult<Visit[]> => ({
  success: true,
  data: visits.slice((pageNo - 1) * pageSize, pageNo * pageSize),
});

const getVisits = (query: Paging) => soon(pageOf(query));
const getFirstVisitsOnly = ({ pageNo }: Paging) => soon(pageNo === 1 ? pageOf({}) : failure);
const getNone = () => soon<ApiResult<Visit[]>>({ success: true, data: [] });
const failure: ApiResult<Visit[]> = { success: false, msg: "网络连接失败，请稍后重试" };
const fail = () => soon(failure);
const wait = () => new Promise<ApiResult<Visit[]>>(() => {});

const card: CSSProperties = { ...style.borderBottom, padding: "12px 14px", background: theme.color.sub };

const drawVisit = ({ item, index }: ListEntry<Visit>): ReactNode => (
  <div style={card}>
    <div style={style.flexHBetween}>
      <span style={style.title}>{item.name}</span>
      <span style={style.hint}>第 {index + 1} 位</span>
    </div>
    <div style={{ ...style.hint, marginTop: 6 }}>预约产品：{item.product}</div>
    {item.remark && <div style={{ ...style.hint, marginTop: 6, lineHeight: 1.6 }}>{item.remark}</div>}
  </div>
);

const head = <div style={{ ...card, ...style.title, background: theme.color.tintBackground }}>本月到访客户</div>;
const heads = { head: <div style={{ ...style.flexVCenter, height: 120 }}>到访 50 人</div>, renderPinnedHead: () => head };
const size = { height: 420 };

export default {
  "下拉刷新，向下滚动加载更多": <FlatList api={getVisits} renderItem={drawVisit} style={size} />,
  第一行固定在顶部: <FlatList api={getVisits} renderHeader={() => head} indices={1} renderItem={drawVisit} style={size} />,
  "头部滚走，最后一行留在顶部": <FlatList api={getVisits} {...heads} renderItem={drawVisit} style={size} />,
  "没有记录时，头部仍在": <FlatList api={getNone} {...heads} renderItem={drawVisit} empty={{ title: "暂无到访记录" }} style={size} />,
  "加载失败时，头部仍在": <FlatList api={fail} {...heads} renderItem={drawVisit} style={size} />,
  两列: (
    <FlatList
      api={getVisits}
      column={2}
      style={size}
      renderItem={({ item: pair }) => (
        <div style={{ display: "grid", gridTemplateColumns: "1fr 1fr", gap: 10, padding: "10px 14px 0" }}>
          {pair.map(({ name, product }) => (
            <div key={name} style={{ ...card, borderRadius: 6 }}>
              <div style={style.title}>{name}</div>
              <div style={{ ...style.hint, marginTop: 6 }}>{product}</div>
            </div>
          ))}
        </div>
      )}
    />
  ),
  从下往上排列: <FlatList api={getVisits} inverted renderItem={drawVisit} style={size} />,
  第一页加载中: <FlatList api={wait} renderItem={drawVisit} style={size} />,
  "没有数据，点击重新加载": <FlatList api={getNone} empty={{ title: "暂无到访客户" }} renderItem={drawVisit} style={size} />,
  第一页加载失败: <FlatList api={fail} renderItem={drawVisit} style={size} />,
  "后续页加载失败，已有数据保留": <FlatList api={getFirstVisitsOnly} renderItem={drawVisit} style={size} />,
};
