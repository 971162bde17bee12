import { api, enumType } from "@/common";
import { inCardSize } from "@/components/Share/shareMiniProgram";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { FeedShare, ShareRefusal, ShareWish } from "./FeedShare";

const { SharePage, shareRegisterSource } = enumType;

/** An investor-education course: for a friend as a card of the enterprise's mini-program, where it has one, else as a link. */
export async function courseShare({ item, shareType, user, start }: ShareWish): Promise<FeedShare | ShareRefusal> {
  const { entId, name, outId } = user;
  const [{ data: course, msg }, { data: advertisement }, { data: hasMiniProgram }, share] = await Promise.all([
    api.investorEducationDetailFromCenter({ entId, courseId: item.mediaId ?? "" }),
    api.passportOtherParams({ systemCode: "kro", paramCode: "IE_OPEN_SCREEN_AD" }),
    api.weChatIsHaveSp({ sourceCode: "kro_investor" }),
    start(),
  ]);
  if (!course) return { refusal: msg || "课程信息为空" };

  const { id, type, title = "", summary = "", shareDefaultPic, verticalPicUrl, poster } = course;
  const img = shareDefaultPic || verticalPicUrl || poster;
  const url = await share.link(SharePage.INVESTOR_TRAIN, {
    ...shareOrigin(id, shareRegisterSource.TEACH, user),
    independent: user.independent,
    title,
    cartoon: encodeURIComponent(String(advertisement ?? "")),
    fromMark: true,
  });
  const card = { share, title, url, association: { realm: "TEACH", entityId: id } };
  if (shareType !== "微信好友" || !hasMiniProgram) {
    return { ...card, img, text: summary || `${name}为您准备好了一份精品投教内容，点击查看！` };
  }
  const { data: page, msg: refusal } = await share.miniProgramPath(`pages/learn/detail/${type === "TOPIC" ? "subject" : "media"}`, {
    faOutId: outId,
    id,
    shareRegisterSource: shareRegisterSource.TEACH,
    shareRegisterSourceId: id,
    shareRegisterSourceTitle: title,
    fromMark: true,
  });
  return page ? { ...card, page, img: inCardSize(img), text: summary } : { refusal: refusal || "分享失败，请稍后再试" };
}
