import { randomUUID } from "node:crypto";
import { enumType } from "@/common/enumType";
import { md5 } from "../platform/md5";
import type { Platform } from "../platform/Platform";
import { refuse } from "../platform/Refusal";
import { newAdviser, type Adviser } from "../seed/advisers";
import { cooperationReminder } from "../seed/messages";
import { nextId } from "../seed/nextId";
import { pictureOf } from "../seed/pictureOf";
import { isApproved, isInReview } from "../selectors/advisers";
import { remindAdviser } from "./remindAdviser";

interface Guest {
  name: string;
  mobile: string;
}

/** Makes a guest the partner of the adviser who invited them, and returns the guest's account. Accepting again changes nothing. */
export function acceptInvitation(platform: Platform, inviter: Adviser, { name, mobile }: Guest): Adviser {
  const { state } = platform;
  const known = state.advisers.find((one) => one.mobile === mobile);
  if (known) expectEligible(known, inviter);
  if (known?.cooperation) return known;
  const partner = known ?? newPartner(nextId(state, "advisers"), { name, mobile });
  partner.name ||= name;
  partner.cooperation = { adviserId: inviter.id, since: Date.now() };
  if (!known) state.advisers.push(partner);
  for (const reminder of cooperationReminder(partner)) remindAdviser(platform, reminder);
  return partner;
}

function expectEligible(known: Adviser, inviter: Adviser): void {
  const { status, independent, cooperation } = known;
  if (!independent) refuse("该手机号属于本企业的顾问，无需邀请");
  if (status === enumType.independentAdviserStatus.FAILED) refuse("该手机号的顾问账号未通过审核，不能接受邀请");
  if (!isApproved(known) && !isInReview(known)) refuse("该手机号的顾问账号已停用，不能接受邀请");
  if (cooperation && cooperation.adviserId !== inviter.id) refuse("该手机号已与其他顾问合作");
}

/** The password is random: partners first sign in with an SMS code, and then choose their own. */
function newPartner(id: number, { name, mobile }: Guest): Adviser {
  return { ...newAdviser(id, mobile, md5(randomUUID()), Date.now()), name, picture: pictureOf("avatar", name), usesApp: false };
}
