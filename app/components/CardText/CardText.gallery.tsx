/*
 * Gallery examples of a customer's details: plain values, a tag list, a coloured value that can be
 * pressed, and a long address without a dividing line.
 */
import { CardText } from "./CardText";

export default {
  客户资料: (
    <>
      <CardText hasMargin item={{ name: "姓名", value: "周雅琴" }} />
      <CardText hasMargin item={{ key: "tag", name: "风险等级", value: "稳健型,已评测" }} />
      <CardText
        hasMargin
        item={{ name: "手机号码", value: "138 0013 6627" }}
        valueStyle={{ color: "var(--color-primary)" }}
        onRightPress={() => {}}
      />
      <CardText hideLine item={{ name: "联系地址", value: "上海市浦东新区世纪大道1168号东方金融广场B座2306室" }} />
    </>
  ),
};
