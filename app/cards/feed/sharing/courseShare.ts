import { api } from "@/common";
import { educationCard } from "../../educationSharing/educationCard";
import type { ShareRefusal } from "../../sharing/SharedCard";
import type { FeedShare, ShareWish } from "./FeedShare";

/** An investor-education course, which the entry names by the marketing centre's id. */
export async function courseShare({ item, shareType, user, start }: ShareWish): Promise<FeedShare | ShareRefusal> {
  const { data: course, msg } = await api.investorEducationDetailFromCenter({ entId: user.entId, courseId: item.mediaId ?? "" });
  if (!course) return { refusal: msg || "课程信息为空" };
  const img = course.shareDefaultPic || course.verticalPicUrl || course.poster;
  const card = await educationCard(course, { target: shareType, user, start, img, isFromCenter: true });
  return "refusal" in card ? card : { ...card, association: { realm: "TEACH", entityId: course.id } };
}
