/*
 * Builds sample business cards: each card style crossed with three states of the data, and one
 * further card with its buttons and details. The cards get fixed data as props, so no `CardStore`
 * takes part.
 */
import { enumType } from "@/common";
import type { CardInfo } from "./cardInfo";
import { CardButtons } from "./more/CardButtons";
import { CardDetails } from "./more/CardDetails";
import { StyledCard } from "./StyledCard";

const pictureOf = (kind: string, name: string) => `/pictures/${kind}/${encodeURIComponent(name)}.svg`;

const adviser: CardInfo = {
  name: "林晓峰",
  title: "资深财富顾问",
  mobile: "13800138000",
  companyName: "天维财富管理有限公司",
  address: "上海市浦东新区世纪大道 88 号 31 楼",
  belongToName: "天维控股集团",
  companyLogo: pictureOf("logo", "天维财富"),
  ispLogo: pictureOf("logo", "天维控股"),
  avator: pictureOf("avatar", "林晓峰"),
};

const longTexts: CardInfo = {
  ...adviser,
  name: "阿卜杜热合曼·买买提",
  title: "华东大区私人财富管理部首席家族财富顾问",
  companyName: "天维家族办公室（杭州）有限公司上海浦东新区分公司",
  address: "上海市浦东新区云桥路 168 号天维财富中心二十八层客户服务部贵宾接待室",
  belongToName: "天维控股集团（上海）股份有限公司",
};

const incomplete: CardInfo = { name: "周明远", title: "咨询顾问", mobile: "13800138001", companyName: "天维财富管理有限公司" };

/**
 * The keys are appended to a style's name. They must differ, because `Object.fromEntries` would
 * keep only the last of two equal names.
 */
const states = { "": adviser, "，文字很长": longTexts, "，资料未填写": incomplete };

const cardOf = (cardStyle: number, cardInfo: CardInfo) => (
  <div style={{ padding: 15 }}>
    <StyledCard cardStyle={cardStyle} cardInfo={cardInfo} />
  </div>
);

/**
 * `CardDetails` reads the fields of `User`, not those of `CardInfo`, so the long texts are mapped
 * back to the names used there.
 */
const allDetails = {
  mobile: longTexts.mobile,
  belongToName: longTexts.belongToName,
  weChatID: "a_very_long_wechat_id_that_has_to_break_somewhere_20261224",
  enterpirseName: longTexts.companyName,
  cardEnterpirseAddress: longTexts.address,
  honors: "年度最佳财富顾问\n国际金融理财师 CFP",
};

/**
 * Without a `cardStyle`, `StyledCard` falls back to the business style.
 */
const withDetails = (
  <div style={{ padding: 15 }}>
    <StyledCard cardInfo={longTexts}>
      <CardButtons />
      <CardDetails user={allDetails} />
    </StyledCard>
  </div>
);

/**
 * For a style named `Simple`, this yields entries such as `Simple，文字很长` and `Simple，资料未填写`.
 */
const styled = Object.fromEntries(
  Object.entries(enumType.MarketingPageCardStyle).flatMap(([name, style]) =>
    Object.entries(states).map(([state, cardInfo]) => [name + state, cardOf(style, cardInfo)]),
  ),
);

export default { ...styled, 可展开更多: withDetails };
