import { SpinLoading } from "antd-mobile";
import { screenPictures } from "@/common/images/screenPictures";
import { PressArea } from "./PressArea";
import type { RowProps } from "./RowProps";
import styles from "./MessageState.module.css";

/** Shows whether a message is being sent or has failed. Renders nothing for messages that have arrived. */
export function MessageState(row: RowProps) {
  const { status, stateContainerStyles, onStatusViewClick } = row;
  if (status !== "send_failed" && status !== "send_going") return null;
  return (
    <PressArea className={styles.state} style={stateContainerStyles} onPress={() => onStatusViewClick?.({ ...row })}>
      {status === "send_going" ? <SpinLoading aria-label="发送中" style={{ "--size": "10px" }} /> : <Failure />}
    </PressArea>
  );
}

const Failure = () => (
  <>
    <img src={screenPictures.chat.fail} alt="" />
    消息发送失败
  </>
);
