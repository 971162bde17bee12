/*
 * Builds a course's card for WeChat, either with a link alone or with a mini-program page as well.
 * The link is made in both cases, because both cards carry it as `url`. The share may still be
 * pending on arrival: this code and `educationLink` await the same one, so the link and the card
 * belong to one share.
 */
import { enumType, asString } from "@/common";
import { inCardSize } from "@/components/Share/shareMiniProgram";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { ApiResult } from "@/net/call";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { SharedCard } from "@/screen/services/SharedCard";
import { sceneOrigin } from "@/screen/services/shareOrigin";
import { educationLink } from "./educationLink";
import { educationPage, hasEducationPages } from "./educationPages";
import type { PendingShareContext } from "./StartedShareContext";

interface CardOptions extends PendingShareContext {
  target: WechatTarget;
  img?: string;
}

/**
 * Returns the card of a course for customers. A friend gets a page of the enterprise's mini-program, if there is one, and
 * otherwise a link.
 */
export async function educationCard(course: EducationCourse, { target, img, ...context }: CardOptions): Promise<ApiResult<SharedCard>> {
  const { user, isFromCenter } = context;
  const { id } = course;
  const title = asString(course.title) ?? "";
  const summary = asString(course.summary) ?? "";
  // For a target other than 微信好友, `hasPages` is `false` without a check for the mini-program.
  const [share, url, hasPages] = await Promise.all([
    context.share,
    educationLink(course, context),
    target === "微信好友" && hasEducationPages(),
  ]);
  if (!hasPages) {
    const text = summary || `${user.name}为您准备好了一份精品投教内容，点击查看！`;
    return { success: true, data: { share, title, text, img, url } };
  }
  const { data: page, msg } = await share.miniProgramPath(educationPage(course), {
    ...sceneOrigin(id, enumType.shareRegisterSource.TEACH, title, user),
    fromMark: isFromCenter || undefined,
  });
  // A missing path fails the whole card, although the link is ready by now.
  if (!page) return { success: false, msg: msg || "分享失败，请稍后再试" };
  // An empty summary stays empty here, while the link card replaces it with a sentence.
  return { success: true, data: { share, title, text: summary, img: inCardSize(img), url, page } };
}
