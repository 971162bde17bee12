/*
 * Turns a course entry into a card for WeChat, or into a message that says why there is none: the
 * course is loaded, a picture is chosen, and `educationCard` builds the card.
 */
import { api } from "@/common";
import { educationCard } from "../../sharing/educationCard";
import type { FeedShare, ShareRefusal, ShareWish } from "./FeedShare";

/** An investor-education course, which the entry names by the marketing centre's id. */
export async function courseShare({ item, shareType, user, start }: ShareWish): Promise<FeedShare | ShareRefusal> {
  // Started before the course is requested, so that the two requests overlap. `educationCard`
  // receives the promise, not its result.
  const share = start();
  const { data: course, msg } = await api.investorEducationDetailFromCenter({ entId: user.entId, courseId: item.mediaId ?? "" });
  if (!course) return { refusal: msg || "课程信息为空" };
  // An empty address also falls through to the next picture.
  const img = course.shareDefaultPic || course.verticalPicUrl || course.poster;
  const { data: card, msg: refusal = "" } = await educationCard(course, { target: shareType, user, share, img, isFromCenter: true });
  return card ? { ...card, association: { realm: "TEACH", entityId: course.id } } : { refusal };
}
