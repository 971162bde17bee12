import { image } from "@/common";
import type { User } from "@/common/User";
import type { FormEntry } from "@/components/Card/FormRows";

const AVATAR_SIZE = 40;

/** The functions that are called when a row is pressed. */
export type ProfilePresses = Record<
  "portrait" | "mobile" | "email" | "department" | "password" | "gesture" | "message" | "version",
  () => void
>;

/** Returns the rows of the settings page in groups. */
export function profileRows(user: User, press: ProfilePresses): FormEntry[] {
  const { phone, mail, team, lock, hand, notification, vol, defaultAvatar } = image.profile;
  const avatar = { uri: user.pictureUrl || defaultAvatar, width: AVATAR_SIZE, height: AVATAR_SIZE };
  const department = user.empDeptVoList?.find(({ defaultDept }) => Number(defaultDept) === 1);
  return [
    [{ ref: "name", icon: avatar, name: user.name, onPress: press.portrait }],
    [
      { ref: "mobile", icon: phone, name: "手机号", value: user.mobile, onPress: press.mobile },
      { ref: "email", icon: mail, name: "邮箱", value: user.email || "未设置", onPress: press.email },
      department && { ref: "department", icon: team, name: "默认部门", value: department.deptName, onPress: press.department },
      { ref: "password", icon: lock, name: "登录密码", onPress: press.password },
      { ref: "gesture", icon: hand, name: "手势密码", onPress: press.gesture },
      { ref: "message", icon: notification, name: "新消息通知", onPress: press.message },
    ],
    [{ ref: "version", icon: vol, name: "版本信息", onPress: press.version }],
  ];
}
