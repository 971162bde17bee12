import { env, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Card, HSpaceing, Screen } from "@/uiKit";
import { privacyPolicyPage } from "../PrivacyPolicy/privacyPolicyPage";
import styles from "./Version.module.css";

/** Shows the app's version, and links to the terms and the privacy policy. */
export class Version extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderBody() {
    // A long press shows the build's commit, which helps to find the cause of a fault.
    const version = {
      ref: "version",
      name: "版本号",
      value: env.version,
      indicator: { visible: false },
      onLongPress: () => this.showToast(env.commitId),
    };
    return (
      <>
        {HSpaceing}
        <Card type="setting" data={{ data: [version] }} />
        <footer className={styles.links}>
          <BaseTouchable onPress={() => this.pushModal(screenName.USER_REGIST_PROTOCOL, { title: "服务协议" })}>服务协议</BaseTouchable>|
          <BaseTouchable onPress={() => this.showModal(screenName.H5SCREEN, { source: { uri: privacyPolicyPage }, title: "隐私政策" })}>
            隐私政策
          </BaseTouchable>
        </footer>
      </>
    );
  }
}
