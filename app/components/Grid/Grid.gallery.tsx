import { image } from "@/common/image";
import { Grid } from "./Grid";

const { studio } = image;

const tools = [
  { title: "预约处理", image: studio.fe_booking_icon, unReadNum: 3 },
  { title: "资产配置", image: studio.fe_assets_icon },
  { title: "工作日历", image: studio.fe_calendar_icon, badge: true },
  { title: "信息披露", image: studio.fe_disclosure_icon },
  { title: "沟通记录", image: studio.fe_talk_icon, unReadNum: 128 },
  { title: "邀请客户", image: studio.fe_Invitation_icon },
  { title: "分享名片", image: studio.fe_share_icon },
];

const onWhite = { background: "#fff" };

export default {
  "每行四个，有分隔线": (
    <div style={onWhite}>
      <Grid data={tools} count={4} hasBoard />
    </div>
  ),
  "每行五个，指定高度": (
    <div style={onWhite}>
      <Grid data={tools} count={5} itemHeight={84} />
    </div>
  ),
};
