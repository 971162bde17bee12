import type { ReactNode } from "react";
import { TouchableView } from "./TouchableView";

const area = { windowTop: 50, windowBottom: 300, windowWidth: 375 };

const page = (button: ReactNode) => <div style={{ height: 300 }}>{button}</div>;

export default {
  "三条未读，可拖动": page(<TouchableView {...area} unreadNum={3} />),
  超过九十九条: page(<TouchableView {...area} unreadNum={128} />),
};
