/*
 * Shows the loading indicator as a small box and in full screen.
 */
import { LoadingView } from "./LoadingView";

export default {
  居中的小框: (
    <div style={{ height: 160 }}>
      <LoadingView isVisible />
    </div>
  ),
  盖住标题栏以下: (
    <div style={{ height: 160 }}>
      <LoadingView isVisible fullScreen />
    </div>
  ),
};
