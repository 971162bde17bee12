/*
 * Shows a picture, a message and a refresh button where content needs a network. It is as high as
 * the display unless `height` is given, and a press does nothing without `onRefresh`.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { display } from "@/native/display";
import styles from "./NoNetworkConnectTip.module.css";

interface Props {
  height?: number | string;
  onRefresh?: () => void;
}

export function NoNetworkConnectTip({ height = display.height, onRefresh }: Props) {
  return (
    <div className={styles.tip} style={{ height }}>
      <img src={image.icon.no_network_connect} alt="" width={120} height={120} />
      <p>网络无连接，请检查网络设置</p>
      <BaseTouchable onPress={() => onRefresh?.()}>刷新</BaseTouchable>
    </div>
  );
}
