/*
 * Shows `PersonPanel` with a call button, for a short and a very long name, and without any data
 * of a person.
 */
import { CallButton } from "./CallButton";
import { PersonPanel } from "./PersonPanel";

const call = <CallButton mobile="13800138159" onCall={() => {}} />;

export default {
  可以拨打电话: (
    <>
      <PersonPanel name="林晓峰" note="138-0013-8159" end={call} onPress={() => {}} />
      <PersonPanel name="阿卜杜热合曼·买买提艾力·吐尔逊江·艾合买提" note="138-0013-8159" end={call} isLast onPress={() => {}} />
    </>
  ),
  还不知道是谁: <PersonPanel isLast />,
};
