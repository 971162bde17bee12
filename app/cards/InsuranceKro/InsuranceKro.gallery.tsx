/*
 * Shows the insurance card in two states: with picture, price and review, and with an overlong
 * name where productLight stands in for the missing review.
 */
import { InsuranceKro } from "./InsuranceKro";

const open = () => {};

const illness = {
  id: 1,
  name: "安心守护重疾险",
  smallPic: "/pictures/insurance/安心守护.svg",
  minAmount: 1000,
  productReview: "重疾、中症和轻症分级给付，含就医绿色通道",
};
const annuity = { id: 2, name: "臻享未来养老年金保险（分红型）家庭共享计划第二期", productLight: "60 岁起按月领取，活多久领多久" };

export default {
  "有点评；名称过长，没有图片和起投金额": (
    <>
      <InsuranceKro insurance={illness} onPress={open} />
      <InsuranceKro insurance={annuity} onPress={open} />
    </>
  ),
};
