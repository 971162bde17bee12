import { api, enumType } from "@/common";
import { inCardSize } from "@/components/Share/shareMiniProgram";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { SharedCard, ShareRefusal } from "../sharing/SharedCard";
import { educationLink, type EducationShare } from "./educationLink";

interface Wish extends Omit<EducationShare, "share"> {
  target: WechatTarget;
  img?: string;
  start: () => Promise<EducationShare["share"]>;
}

/** An investor-education item: for a friend as a card of the enterprise's mini-program, where it has one, else as a link. */
export async function educationCard(
  course: EducationCourse,
  { target, img, start, user, isFromCenter }: Wish,
): Promise<SharedCard | ShareRefusal> {
  const { id, type, title = "", summary = "" } = course;
  const [{ data: hasMiniProgram }, share] = await Promise.all([api.weChatIsHaveSp({ sourceCode: "kro_investor" }), start()]);
  const link = educationLink(course, { user, share, isFromCenter });
  if (target !== "微信好友" || !hasMiniProgram) {
    const text = summary || `${user.name}为您准备好了一份精品投教内容，点击查看！`;
    return { share, title, img, text, url: await link };
  }
  const [url, { data: page, msg: refusal }] = await Promise.all([
    link,
    share.miniProgramPath(`pages/learn/detail/${type === "TOPIC" ? "subject" : "media"}`, {
      faOutId: user.outId,
      id,
      shareRegisterSource: enumType.shareRegisterSource.TEACH,
      shareRegisterSourceId: id,
      shareRegisterSourceTitle: title,
      ...(isFromCenter && { fromMark: true }),
    }),
  ]);
  return page ? { share, title, img: inCardSize(img), text: summary, url, page } : { refusal: refusal || "分享失败，请稍后再试" };
}
