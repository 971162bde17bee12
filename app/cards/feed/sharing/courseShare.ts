import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import { inCardSize } from "@/components/Share/shareMiniProgram";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { FeedShare, ShareRefusal, ShareWish } from "./FeedShare";

const { SharePage, shareRegisterSource } = enumType;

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
  const page = await miniProgramPage(course, user, share);
  return typeof page === "string" ? { ...card, page, img: inCardSize(img), text: summary } : page;
}

async function miniProgramPage({ id, title, type }: EducationCourse, { outId }: User, share: StartedShare): Promise<string | ShareRefusal> {
  const { data: key, msg } = await share.scene({
    faOutId: outId,
    id,
    shareRegisterSource: shareRegisterSource.TEACH,
    shareRegisterSourceId: id,
    shareRegisterSourceTitle: title,
    fromMark: true,
  });
  if (!key) return { refusal: msg || "分享失败，请稍后再试" };
  return `pages/learn/detail/${type === "TOPIC" ? "subject" : "media"}?scene=${await api.getPlexaScence(key)}`;
}
