/*
 * Shows samples of `Footer` with both kinds of actions, with one kind only, and with a wide button
 * that can't be pressed.
 */
import type { ReactNode } from "react";
import { image } from "@/common/image";
import { Footer } from "./Footer";

const { icon, investor, service } = image;
/**
 * Does nothing, but has to be passed, because `Footer` disables an action without `onPress`.
 */
const press = () => {};

const addTalk = { icon: investor.addCommucation, title: "添加沟通", onPress: press };
const remove = { icon: investor.delete, title: "删除", onPress: press };
const copy = { icon: service.detail.marketingCopy, title: "营销文案", onPress: press };
const share = { icon: icon.shareBlue, title: "分享", onPress: press };

/** Leaves space above the bar, which is at the lower edge of its container. */
const below = (bar: ReactNode) => <div style={{ height: 80 }}>{bar}</div>;

/**
 * Each key is the title of a sample. "待上架" leaves out `onPress` on purpose, to show the grey
 * button.
 */
export default {
  客户详情: below(
    <Footer rightItemInfo={{ icon: investor.mobile, title: "13812345678", onPress: press }} leftItemInfo={[addTalk, remove]} />,
  ),
  产品详情: below(<Footer rightItemInfo={{ title: "立即预约", onPress: press }} leftItemInfo={[copy, share]} />),
  "产品待上架，不可预约": below(<Footer rightItemInfo={{ title: "待上架" }} leftItemInfo={[copy, share]} />),
  只有一个操作: below(<Footer rightItemInfo={{ title: "发送我的客户", onPress: press }} />),
  只有旁边的操作: below(<Footer leftItemInfo={[copy, share]} />),
};
