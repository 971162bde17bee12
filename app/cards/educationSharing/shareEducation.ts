import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { Screen } from "@/screen/Screen";
import { handOver } from "../sharing/handOver";
import { educationCard } from "./educationCard";

interface Wish {
  target: WechatTarget;
  /** The address of the card's picture. */
  img?: string;
  isFromCenter?: boolean;
}

type Host = Pick<Screen, "state" | "startShare" | "showToast">;

/** Hands the item that a screen shows to WeChat, and notes that down at once: how it ended, WeChat doesn't always tell. */
export async function shareEducation(screen: Host, course: EducationCourse, { target, ...wish }: Wish): Promise<void> {
  const card = await educationCard(course, { ...wish, target, user: screen.state.user!, start: () => screen.startShare() });
  if ("refusal" in card) return screen.showToast(card.refusal);
  handOver(card, target, screen);
  const { title, share } = card;
  void share.record(target, { "respondent.realm": "TEACH", "respondent.entityId": course.id, title });
}
