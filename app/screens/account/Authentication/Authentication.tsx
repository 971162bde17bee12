/*
 * Collects a name and an identity number in the screen's state and sends both to the server. Each
 * change of a field goes through `setState`, and the submit handler reads the state when the
 * button is pressed. If the server accepts the data, the result screen is pushed; otherwise the
 * form stays open with its input.
 */
import { api, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Screen } from "@/uiKit";
import { AUTHENTICATION_BAR_HEIGHT, AuthenticationBar } from "../parts/AuthenticationBar";
import { ClearableField } from "./ClearableField";
import styles from "./Authentication.module.css";

/** Sends the name and number on the adviser's identity card, which the enterprise then reviews. */
export class Authentication extends Screen<{}, { name: string; idNumber: string }> {
  constructor(props: Authentication["props"]) {
    super(props);
    // The base class keeps state of its own, so it is spread first. Assigning only the two fields
    // would drop it.
    this.state = { ...this.state, name: "", idNumber: "" };
  }

  /** Sends the form even if it is empty, because the server validates it. */
  readonly #realNameAuthentication = this.oneAtATime(async () => {
    const { name, idNumber } = this.state;
    // The token belongs to the adviser who opened the form, so the card isn't filed under somebody
    // who signs in later.
    const { success } = await this.callServer(api.idAuth, { name, documentNo: idNumber, token: this.token });
    if (success) this.pushModal(screenName.USER_AUTHENTICATION_RESULT);
  });

  override renderHeaderHeight() {
    return AUTHENTICATION_BAR_HEIGHT;
  }

  override renderHeader() {
    return <AuthenticationBar title={this.getTitle()} onBack={() => this.back()} />;
  }

  override renderBody() {
    const { name, idNumber } = this.state;
    return (
      <div className={styles.page}>
        <ClearableField
          name="姓名"
          placeholder="请输入真实姓名"
          autoComplete="name"
          value={name}
          onChangeText={(text) => this.setState({ name: text })}
        />
        <ClearableField
          name="身份证号"
          placeholder="请输入身份证号"
          autoComplete="off"
          value={idNumber}
          onChangeText={(text) => this.setState({ idNumber: text })}
        />
        <BaseTouchable className={styles.submit} style={this.getLoginBtnStyle()} onPress={this.#realNameAuthentication}>
          确定
        </BaseTouchable>
      </div>
    );
  }
}
