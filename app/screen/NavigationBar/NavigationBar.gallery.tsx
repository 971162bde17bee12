/*
 * Exports one labelled example of the bar, with all its parts filled.
 */
import { NavigationBar } from "./NavigationBar";

export default {
  "左、中、右": <NavigationBar leftItem="返回" title="组件示例" rightItem="更多" />,
};
