/*
 * Exports one labelled example of the tip, 400 pixels high.
 */
import { NoNetworkConnectTip } from "./NoNetworkConnectTip";

export default {
  没有网络: <NoNetworkConnectTip height={400} />,
};
