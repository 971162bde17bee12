import type { User } from "@/common/User";

/** The texts of an invitation to customers or to outside advisers. */
export const invitationTexts = ({ name, enterpirseName = "" }: Pick<User, "name" | "enterpirseName">) => ({
  title: `${name}诚邀您加入${enterpirseName}`,
  text: "赶快点击加入我们吧!",
});
