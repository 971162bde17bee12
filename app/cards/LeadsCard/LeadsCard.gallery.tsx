/*
 * Samples of the adviser's and the company's card, built from the frame and fixed data instead of
 * the loading component. The same user record feeds both face and details, and all but the loading
 * sample share one visitor row.
 */
import type { MyInfo } from "@/net/calls/adviser";
import { WebView } from "@/uiKit";
import { DetailRows } from "../MarketingPageCard/more/DetailRows";
import { VisitorRow } from "../MarketingPageCard/more/VisitorRow";
import { AdviserVisitors } from "./AdviserVisitors";
import { CardFrame } from "./CardFrame";
import { AdviserFace, CompanyFace } from "./faces";
import { detailsOf } from "./LeadsAdviserCard";

/**
 * Percent-encodes the Chinese names, so that they can stand in an address.
 */
const pictureOf = (kind: string, name: string) => `/pictures/${kind}/${encodeURIComponent(name)}.svg`;

/**
 * The cast lets a partial record pass as MyInfo. It has no outId, so it suits the face and the
 * details but not AdviserVisitors.
 */
const user = {
  name: "林晓峰",
  positionDesc: "资深财富顾问",
  mobile: "13800138000",
  weChatID: "linxiaofeng_wealth",
  pictureUrl: pictureOf("avatar", "林晓峰"),
  enterpirseName: "天维家族办公室（杭州）有限公司上海浦东新区分公司",
  enterpirseLogo: pictureOf("logo", "天维财富"),
  enterpirseAddress: "上海市浦东新区云桥路 168 号天维财富中心二十八层客户服务部贵宾接待室",
  honors: "年度最佳财富顾问",
} as MyInfo;

const company = {
  name: "天维财富管理有限公司",
  phone: "021-60001234",
  address: "上海市浦东新区世纪大道 88 号 31 楼",
  pictureUrl: pictureOf("logo", "天维财富"),
  introduce: "<h3>关于我们</h3><p>天维财富为家庭和企业提供长期的资产配置服务，在十二个城市设有分公司。</p>",
};

/**
 * Two of the three pictures are undefined, to show visitors without one.
 */
const visitors = <VisitorRow total={64} pictures={[pictureOf("avatar", "海阔天空"), undefined, undefined]} likeCount={12} />;

/**
 * The loading sample passes neither user nor adviser, so the visitor row shows zeros and no
 * pictures.
 */
export default {
  企业顾问: (
    <CardFrame face={<AdviserFace user={user} />} visitors={visitors}>
      <DetailRows rows={detailsOf(user)} />
    </CardFrame>
  ),
  "企业顾问，已展开": (
    <CardFrame face={<AdviserFace user={user} />} visitors={visitors} expandBusinessCard>
      <DetailRows rows={detailsOf(user)} />
    </CardFrame>
  ),
  "企业顾问，正在加载": (
    <CardFrame face={<AdviserFace />} visitors={<AdviserVisitors />}>
      {null}
    </CardFrame>
  ),
  "独立顾问，公司的名片，已展开": (
    <CardFrame face={<CompanyFace company={company} />} visitors={visitors} expandBusinessCard>
      <WebView type="content" data={{ content: company.introduce }} />
    </CardFrame>
  ),
};
