/*
 * Shows the card in its various types, with sample data in the form that each type takes. The
 * booking form is a component of its own, which works with the card through a handle: a row fills
 * itself in through it, and the button below the card starts the validation. The remaining samples
 * are plain elements, some of which use the constants defined before them.
 */
import { useRef } from "react";
import { image } from "@/common/image";
import { Button } from "../Button/Button";
import { Card } from "./Card";
import type { CardForm } from "./CardForm";

const { studio } = image;

/**
 * Must be a component, because `useRef` can be called only during rendering. In its data, the
 * inner array makes one group of the first three rows, and the switch and the last row stand
 * alone. The submit button is outside the card, so it can reach the rows only through `form`.
 */
function Booking() {
  const form = useRef<CardForm>(null);
  return (
    <>
      <Card
        ref={form}
        type="setting"
        header={{ title: "预约信息" }}
        data={{
          data: [
            [
              {
                ref: "customer",
                type: "selector",
                name: "客户",
                placeholder: "请选择",
                require: true,
                valid: { nullable: false },
                // The first argument must equal the `ref` of this row, because the handle finds
                // rows by that name. `form.current` is null until the card has mounted, hence the
                // `?.`.
                onPress: () => form.current?.select("customer", "周雅琴"),
              },
              {
                ref: "amount",
                type: "input",
                name: "预约金额",
                placeholder: "请输入",
                unit: "万元",
                keyboardType: "two-decimals",
                require: true,
                valid: { nullable: false },
              },
              { ref: "date", type: "date", name: "预计打款", placeholder: "请选择" },
            ],
            { type: "switch", name: "到期提醒", value: true },
            { name: "风险揭示书", value: "已签署" },
          ],
        }}
      />
      <div style={{ padding: "16px 0" }}>
        <Button onPress={() => form.current?.valid()}>提交预约</Button>
      </div>
    </>
  );
}

const netValues = [
  { date: "2024-09-12", value: "1.0826" },
  { date: "2024-09-11", value: "1.0819" },
  { date: "2024-09-10", value: 0 },
];

/**
 * Gives an absolute address on the current origin. The leading slash discards the path of the
 * current page, so "article/常见问题" leads to `/pictures/article/常见问题.svg`, with the Chinese
 * characters percent-encoded.
 */
const page = (path: string) => new URL(`/pictures/${path}.svg`, location.href).href;

const tools = [
  { title: "预约处理", image: studio.fe_booking_icon, unReadNum: 3 },
  { title: "资产配置", image: studio.fe_assets_icon },
  { title: "工作日历", image: studio.fe_calendar_icon },
  { title: "信息披露", image: studio.fe_disclosure_icon },
];

/**
 * The shape of `data` depends on the type. Forms, tables, grids, info and title cards have their
 * entries in an inner `data` array, a text card has a single value, a property card has a header
 * and a body, and a tab card takes the array directly. The custom card has no data and shows its
 * children.
 */
export default {
  表单: <Booking />,
  表格: (
    <Card
      type="table"
      header={{ title: "历史净值", menu: { name: "更多", onPress: () => {} } }}
      data={{ header: { date: "日期", value: "单位净值" }, data: netValues, proportion: [1.2, 1] }}
    />
  ),
  信息: (
    <Card
      type="info"
      header={{ title: "客户资料", menu: { name: "编辑", onPress: () => {} } }}
      data={{
        data: [
          { name: "姓名", value: "周雅琴" },
          { name: "标签", type: "tag", value: "稳健型,已实名" },
          { name: "客户来源", value: "老客户介绍" },
          { name: "备注" },
        ],
      }}
    />
  ),
  大标题: (
    <Card
      type="title"
      header={{ title: "稳盈180天 3号", menu: { name: "查看合同", onPress: () => {} } }}
      data={{
        data: [
          { name: "起投金额", value: "10万元" },
          { name: "期限", value: "180天" },
        ],
      }}
    />
  ),
  文本: (
    <Card
      type="textarea"
      header={{ title: "沟通记录" }}
      maxLength={200}
      data={{ value: "客户希望把到期资金的一半转入半年期产品，另一半留作孩子明年的学费。", placeholder: "记下这次沟通的要点", height: 110 }}
    />
  ),
  "文本，字数在下方": (
    <Card type="textarea" maxLength={200} data={{ placeholder: "请填写您的个人简介", height: 110, visibleWordCount: true }} />
  ),
  图标: <Card type="grid" header={{ title: "常用工具" }} data={{ data: tools }} />,
  属性: (
    <Card
      type="property"
      data={{
        header: { name: "周雅琴", type: "tag", values: ["稳健型", "已实名"] },
        body: {
          left: { value: "560万元", name: "在管资产" },
          middle: { value: "4笔", name: "持有产品" },
          right: { value: "86分", name: "资料完整度" },
        },
      }}
    />
  ),
  网页标签: (
    <Card
      type="tab"
      data={[
        { type: "webview", name: "产品介绍", uri: page("product/稳盈180天") },
        { type: "webview", name: "常见问题", uri: page("article/常见问题") },
        { type: "info", name: "公告" },
      ]}
    />
  ),
  自定内容: (
    <Card type="custom" header={{ title: "本周寄语" }}>
      <p style={{ margin: 0, padding: 14, lineHeight: 1.6 }}>市场波动时，先问客户的目标有没有变。</p>
    </Card>
  ),
};
