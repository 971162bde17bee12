import type { User } from "@/common/User";

/** What an invitation says, to customers and to advisers from outside. */
export const invitationTexts = ({ name, enterpirseName = "" }: Pick<User, "name" | "enterpirseName">) => ({
  title: `${name}诚邀您加入${enterpirseName}`,
  text: "赶快点击加入我们吧!",
});
