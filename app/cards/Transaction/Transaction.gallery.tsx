import { Transaction } from "./Transaction";

const open = () => {};

const office = {
  id: 1,
  name: "新加坡家族办公室设立",
  defaultPictureAddress: "/pictures/product/新加坡.svg",
  countryStr: "新加坡",
  price: "12万元起",
  productStatus: 1,
  productStatusStr: "办理中",
  materialMarket: 2,
  productLabelVoList: [{ name: "13O/13U 方案" }, { name: "专属银行开户" }, { name: "税务筹划" }],
};

const will = {
  id: 2,
  name: "企业股权架构与税务筹划咨询（含家族成员持股安排）",
  productStatus: 0,
  productStatusStr: "已结束",
  productLabelVoList: ["律师团队"],
};

export default {
  "办理中，有资料；已结束，没有图片和价格": (
    <>
      <Transaction product={office} onPress={open} />
      <Transaction product={will} onPress={open} />
    </>
  ),
};
