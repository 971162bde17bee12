import { api, screenName, userStorage } from "@/common";
import type { User } from "@/common/User";
import type { PictureSource } from "@/native/pictures/imagePicker";
import { askPictureSource } from "@/screen/ActionSheet/pictureSheets";
import { changePortrait } from "@/screen/services/changePortrait";
import { store } from "@/store";
import { Button, Card, HSpaceing, Screen } from "@/uiKit";
import { profileRows, type ProfilePresses } from "./profileRows";
import { signOut } from "./signOut";

/** The adviser's own settings. */
export class Profile extends Screen {
  /** An address that the server refused, to be corrected. */
  #refusedEmail: string | undefined;

  /** What the phone remembers may be older than what the server tells, which `getInfo` asks for. */
  override async getUser(): Promise<void> {}

  override componentDidMount(): void {
    super.componentDidMount();
    void this.getInfo();
  }

  async getInfo(): Promise<void> {
    const token = (await userStorage.getUserToken()) ?? undefined;
    const { data } = await this.askServer(api.getMyInfo, { token });
    if (data) this.setState({ user: data });
  }

  async onChangeAvatar(from: PictureSource): Promise<void> {
    const pictureUrl = await changePortrait(this, this.signedIn.user, from);
    if (pictureUrl) this.setState({ user: { ...this.signedIn.user, pictureUrl } });
  }

  onChangeEmail({ email }: User): void {
    this.pushModal(screenName.EDITOR, {
      title: "邮箱",
      placeholder: "输入邮箱",
      value: this.#refusedEmail ?? email,
      keyboardType: "email-address",
      autoComplete: "email",
      style: { name: "邮箱" },
      onChangeValue: (value: string | number) => void this.updateEmail(String(value)),
    });
  }

  async updateEmail(email: string): Promise<void> {
    const { success, unsaved } = await this.askServer(api.updateEmail, { value: email });
    this.#refusedEmail = success ? undefined : email;
    if (unsaved === "maybe") void this.getInfo();
    if (success) this.setState({ user: { ...this.signedIn.user, email } });
  }

  readonly #onLogout = this.once(async () => {
    this.showLoading();
    await signOut();
    this.hideLoading();
    return true;
  });

  #presses(user: User): ProfilePresses {
    const own = { user, store };
    return {
      name: () => this.showActionSheet(askPictureSource((from) => void this.onChangeAvatar(from))),
      mobile: () => this.pushModal(screenName.USER_MOBILE_STEP_0, own),
      email: () => this.onChangeEmail(user),
      department: () => this.pushModal(screenName.USER_DESPARTMENT, { empDeptVoList: user.empDeptVoList }),
      password: () => this.pushModal(screenName.USER_PASSWORD, own),
      gesture: () => this.pushModal(screenName.USER_GESTURE_PASSWORD, own),
      message: () => this.pushModal(screenName.USER_MESSAGE, own),
      version: () => this.pushModal(screenName.USER_VERSION),
    };
  }

  override renderBody() {
    const { user } = this.signedIn;
    return (
      <>
        {HSpaceing}
        <Card type="setting" data={{ data: profileRows(user, this.#presses(user)) }} />
        <Button full theme="light" danger onPress={this.#onLogout}>
          退出当前账号
        </Button>
        {HSpaceing}
      </>
    );
  }
}
