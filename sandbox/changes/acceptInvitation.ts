import { randomUUID } from "node:crypto";
import { enumType } from "@/common/enumType";
import { md5 } from "../platform/md5";
import type { Platform } from "../platform/Platform";
import { newAdviser, type Adviser } from "../seed/advisers";
import { cooperationReminder } from "../seed/messages";
import { nextId } from "../seed/nextId";
import { pictureOf } from "../seed/pictureOf";

interface Guest {
  name: string;
  mobile: string;
}

/** Somebody takes an adviser's invitation. Answers what stands against it, or nothing once they cooperate. */
export function acceptInvitation(platform: Platform, inviter: Adviser, { name, mobile }: Guest): string | undefined {
  const { advisers } = platform.state;
  const known = advisers.find((one) => one.mobile === mobile);
  if (known?.cooperation?.adviserId === inviter.id) return undefined;
  if (known?.cooperation) return "该手机号已与其他顾问合作";
  if (known && !known.independent) return "该手机号属于本企业的顾问，无需邀请";
  const partner = known ?? newPartner(nextId(advisers), { name, mobile });
  partner.name ||= name;
  partner.cooperation = { adviserId: inviter.id, since: Date.now() };
  if (!known) advisers.push(partner);
  for (const reminder of cooperationReminder(partner)) remind(platform, inviter, reminder);
  return undefined;
}

/** Nobody knows the password: whoever joins signs in by an SMS code, and chooses one. */
function newPartner(id: number, { name, mobile }: Guest): Adviser {
  return { ...newAdviser(id, mobile, md5(randomUUID()), Date.now()), name, picture: pictureOf("avatar", name), usesApp: false };
}

function remind({ state, sessions }: Platform, { id, noticeSetting }: Adviser, reminder: ReturnType<typeof cooperationReminder>[0]): void {
  state.messages.push({ id: nextId(state.messages), ...reminder });
  if (!noticeSetting.cooperateRemind) return;
  const extra = { noticeType: enumType.pushType.COOPERATE_REMIND, content: reminder.memo, ...reminder.params };
  sessions.notify(id, { extra });
}
