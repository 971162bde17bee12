/*
 * Shows the insurance card and the table of its service rates. The two products differ in the
 * length of their texts and in whether they have a picture. The table is built by calling
 * `_renderRate` directly, just as the card does after a press on the rate.
 */
import { _renderRate } from "./_renderRate";
import { Insurance } from "./Insurance";

const open = () => {};

/**
 * Its `maxRate` stays hidden in the first group, because the card also needs `showRate`, which the
 * second group adds.
 */
const criticalIllness = {
  productId: 1,
  productName: "康佑一生终身重疾险",
  minPic: "/pictures/product/康佑一生.svg",
  referencePremiumDisplay: "6,800 元/年起",
  maxRate: 32.5,
  productLightSpot: "120 种重疾多次赔付，轻症豁免后续保费",
};

const annuity = {
  productId: 2,
  productName: "臻享未来养老年金保险（分红型）家庭共享计划第二期",
  referencePremiumDisplay: "5 万元/年起",
  productLightSpot: "60 岁起按月领取，活多久领多久，可对接全国二十城养老社区",
};

/**
 * The first period has no fourth and fifth rate and a third one of 0; the table shows "-" in these
 * places.
 */
const rateList = [
  { paymentPeriod: 5, firstServiceCharge: 18, secondServiceCharge: 6, thirdServiceCharge: 0 },
  {
    paymentPeriod: 10,
    firstServiceCharge: 26,
    secondServiceCharge: 9,
    thirdServiceCharge: 4.5,
    fourthServiceCharge: 2,
    fifthServiceCharge: 2,
  },
  {
    paymentPeriod: 20,
    firstServiceCharge: 32.5,
    secondServiceCharge: 12,
    thirdServiceCharge: 6,
    fourthServiceCharge: 3,
    fifthServiceCharge: 2.5,
  },
];

export default {
  "名称与亮点过长，没有图片": (
    <>
      <Insurance insurance={criticalIllness} onPress={open} />
      <Insurance insurance={annuity} onPress={open} />
    </>
  ),
  显示服务费率: (
    <>
      <Insurance insurance={{ ...criticalIllness, showRate: true }} onPress={open} />
      <Insurance insurance={{ ...criticalIllness, showRate: true, referencePremiumDisplay: "" }} onPress={open} />
    </>
  ),
  服务费率表: _renderRate({
    productName: criticalIllness.productName,
    rateList,
    discountRate: "<p>10 年交及以上折标系数 1.0，5 年交折标系数 0.6。</p>",
  }),
};
