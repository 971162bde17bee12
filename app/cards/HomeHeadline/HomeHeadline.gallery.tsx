/*
 * Without `onPress` the row is shown but a press does nothing.
 */
import { HomeHeadline } from "./HomeHeadline";

export default { 今天的早报: <HomeHeadline /> };
