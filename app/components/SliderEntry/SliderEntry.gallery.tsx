/*
 * An example of a single slide with a picture and a title.
 */
import { SliderEntry } from "./SliderEntry";

export default {
  一页: <SliderEntry data={{ uri: "/pictures/banner/中秋客户答谢会.svg", title: "中秋客户答谢会" }} />,
};
