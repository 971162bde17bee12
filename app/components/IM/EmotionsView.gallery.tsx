import { EmotionsView } from "./EmotionsView";

export default { 表情: <EmotionsView /> };
