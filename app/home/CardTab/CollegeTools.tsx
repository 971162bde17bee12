import { enumType, image, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Screen } from "@/uiKit";
import styles from "./CollegeTools.module.css";

/** The college's own tools, in its title bar. */
export function CollegeTools({ screen }: { screen: Pick<Screen, "pushModal" | "state" | "token"> }) {
  const { user = null } = screen.state;
  const context = { user, token: screen.token };
  const study = { type: enumType.globalSearchType.study, singleSearch: false, isComponent: true };
  const tools = [
    { name: "历史观看", icon: image.college.moreHistory, open: () => screen.pushModal(screenName.COLLEGE_HISTORY, { context }) },
    { name: "离线缓存", icon: image.college.moreDownLoad, open: () => screen.pushModal(screenName.COLLEGE_OFFLINE, { context }) },
    { name: "搜索课程", icon: image.college.moreSearch, open: () => screen.pushModal(screenName.SEARCH, study) },
  ];
  return (
    <div className={styles.tools}>
      {tools.map(({ name, icon, open }) => (
        <BaseTouchable key={name} className={styles.tool} aria-label={name} onPress={open}>
          <img src={icon} alt="" width={24} height={24} />
        </BaseTouchable>
      ))}
    </div>
  );
}
