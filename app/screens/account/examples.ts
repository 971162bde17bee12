/*
 * Supplies sample parameters for screens of the account group, either as a fixed object or as a
 * function that fetches them from the server when called.
 */
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";

/**
 * Shared by the screens that need a whole user; it requires a reply with data.
 */
const ownRecord = async () => ({ user: (await api.getMyInfo()).data! });

export const examples: ScreenExamples<"account"> = {
  "user.forgot.password": { template: "template1" },
  "user.reset.password": { mobile: "13800138000" },
  "user.authentication": { title: "实名认证" },
  "studio.user.mobile.step.0": ownRecord,
  "studio.user.mobile.step.1": ownRecord,
  "studio.user.password": ownRecord,
  "studio.user.password.gesture.edit": { type: "modify" },
  "studio.user.password.gesture.edit@lock": { type: "verify" },
  "studio.user.department": async () => ({ empDeptVoList: (await api.getMyInfo()).data!.empDeptVoList }),
  "studio.user.message": ownRecord,
};
