/*
 * Supplies samples of the card face: a complete record, the same record with a QR code, and an
 * independent adviser whose missing contacts show the placeholder.
 */
import { qrCodePicture } from "../Share/qrCodePicture";
import { CardFace } from "./CardFace";

const adviser = {
  name: "林晓峰",
  pictureUrl: `/pictures/avatar/${encodeURIComponent("林晓峰")}.svg`,
  enterpirseName: "天维财富管理有限公司",
  mobile: "13800138000",
  weChatID: "lin_xiaofeng",
  email: "lin.xiaofeng@tianwei.example",
  enterpirseAddress: "上海市浦东新区云桥路168号天维财富中心二十八层客户服务部贵宾接待室",
};

const code = qrCodePicture("https://www.example.com/share/adviser?faid=fa101");

export default {
  智能名片: <CardFace user={adviser} />,
  "用于分享，带二维码": <CardFace user={adviser} uri={code} />,
  "独立顾问，资料未填写": <CardFace user={{ name: "周雅琴", independent: 1, mobile: "13912345678" }} />,
};
