import { enumType, image, screenName } from "@/common";
import { HeaderTools, type Screen } from "@/uiKit";

const { moreHistory, moreDownLoad, moreSearch } = image.college;
const study = { type: enumType.globalSearchType.study, singleSearch: false, isComponent: true };

/** The buttons in the header of the college tab. */
export const CollegeTools = ({ screen }: { screen: Pick<Screen, "pushModal"> }) => (
  <HeaderTools
    tools={[
      { name: "历史观看", icon: moreHistory, onPress: () => screen.pushModal(screenName.COLLEGE_HISTORY) },
      { name: "离线缓存", icon: moreDownLoad, onPress: () => screen.pushModal(screenName.COLLEGE_OFFLINE) },
      { name: "搜索课程", icon: moreSearch, onPress: () => screen.pushModal(screenName.SEARCH, study) },
    ]}
  />
);
