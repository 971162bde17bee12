/*
 * Shows the activity's buttons: the sign-ups at the left, sharing beside them if it is allowed,
 * and signing up as the main action.
 */
import { image, asString } from "@/common";
import type { Activity } from "@/net/records/Activity";
import { Footer } from "@/uiKit";

interface Props {
  activity: Activity;
  onOpenSignUps: () => void;
  onShare: () => void;
  onSignUp: () => void;
}

const SHARING_ALLOWED = 1;
/**
 * Any other status leaves the main button without a handler. It still shows the server's text, or
 * "-" if that is missing.
 */
const SIGN_UP_OPEN = 2;

export function ActivityFooter({ activity, onOpenSignUps, onShare, onSignUp }: Props) {
  const { shareCfg, signUpStatus, signUpStatusStr } = activity;
  const signUps = { title: "查看报名", icon: image.icon.registration, onPress: onOpenSignUps };
  const share = { title: "分享获客", icon: image.icon.share_activity, onPress: onShare };
  return (
    <Footer
      leftItemInfo={shareCfg === SHARING_ALLOWED ? [signUps, share] : [signUps]}
      rightItemInfo={{ title: asString(signUpStatusStr) || "-", onPress: signUpStatus === SIGN_UP_OPEN ? onSignUp : undefined }}
      isMainLast
    />
  );
}
