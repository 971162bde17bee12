import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { FeedShare, ShareRefusal, ShareWish } from "./FeedShare";
import { shareOrigin } from "./shareOrigin";

const { SharePage, shareRegisterSource, enterSource } = enumType;

/** An investor-education course: for a friend as a card of the enterprise's mini-program, where it has one, else as a link. */
export async function courseShare({ item, shareType, user, start }: ShareWish): Promise<FeedShare | ShareRefusal> {
  const { entId, name } = user;
  const [{ data: course, msg }, { data: advertisement }, { data: hasMiniProgram }, share] = await Promise.all([
    api.investorEducationDetailFromCenter({ entId, courseId: item.mediaId ?? "" }),
    api.passportOtherParams({ systemCode: "kro", paramCode: "IE_OPEN_SCREEN_AD" }),
    api.weChatIsHaveSp({ sourceCode: "kro_investor" }),
    start(),
  ]);
  if (!course) return { refusal: msg || "课程信息为空" };

  const { id, title = "", summary = "", shareDefaultPic, verticalPicUrl, poster } = course;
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
  const page = await miniProgramPage(course, user, share.id);
  return typeof page === "string" ? { ...card, page, img: img && img + inCardSize, text: summary } : page;
}

const inCardSize = "?x-oss-process=image/resize,m_fill,h_256,w_320/format,jpg";

/** A mini-program's address is too short for what the page must know: the platform keeps it under a key. */
async function miniProgramPage({ id, title, type }: EducationCourse, { outId }: User, parentId?: string): Promise<string | ShareRefusal> {
  const scene = {
    faOutId: outId,
    id,
    parentId,
    enterSource: enterSource.APP,
    shareRegisterSource: shareRegisterSource.TEACH,
    shareRegisterSourceId: id,
    shareRegisterSourceTitle: title,
    fromMark: true,
  };
  const { success, data: key, msg } = await api.authAddString({ stringUrl: JSON.stringify(scene) });
  if (!success || !key) return { refusal: msg || "分享失败，请稍后再试" };
  return `pages/learn/detail/${type === "TOPIC" ? "subject" : "media"}?scene=${await api.getPlexaScence(key)}`;
}
