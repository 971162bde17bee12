import { FactList } from "./FactList";

const facts = [
  { name: "姓名", text: "王建国" },
  { name: "分享注册来源", text: "微信好友" },
  { name: "备注", text: "下半年有一笔定期存款到期，希望先了解期限在一年以内的产品\n周末不便接听电话" },
];

export default {
  客户资料: <FactList facts={facts} />,
  文字离名称更远: <FactList facts={facts} gap={40} />,
};
