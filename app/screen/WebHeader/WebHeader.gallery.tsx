/*
 * Shows the web header on a first page, and on a later one with "关闭" beside the arrow.
 */
import { WebHeader } from "./WebHeader";

const ignore = () => {};
const presses = { onBack: ignore, onClose: ignore };

export default {
  第一页: <WebHeader title="保单查询" canGoBack={false} {...presses} />,
  "后面的一页，可以分享": <WebHeader title="康佑一生终身重疾险" canGoBack {...presses} rightTitle="分享" />,
};
