import { api, screenName } from "@/common";
import type { User } from "@/common/User";
import type { PictureSource } from "@/native/pictures/imagePicker";
import { pictureSourceSheet } from "@/screen/ActionSheet/pictureSheets";
import { changePortrait } from "@/screen/services/changePortrait";
import { store } from "@/store";
import { Button, Card, HSpaceing, Screen } from "@/uiKit";
import { profileRows, type ProfilePresses } from "./profileRows";
import { signOut } from "./signOut";

/** The adviser's own settings. */
export class Profile extends Screen {
  /** The last typed email address if it couldn't be saved. The next edit begins with it. */
  #typedEmail: string | undefined;

  readonly #adviser = this.query(() => api.getMyInfo());

  async onChangeAvatar(from: PictureSource): Promise<void> {
    const pictureUrl = await changePortrait(this, this.signedIn.user, from);
    if (pictureUrl) this.#adviser.setData((user) => ({ ...user, pictureUrl }));
  }

  /** Opens a form with the adviser's current record. */
  readonly #edit = this.oneAtATime(async (open: (user: User) => void) => {
    const user = await this.loadCurrentData(this.#adviser);
    if (user) open(user);
  });

  onChangeEmail({ email }: User): void {
    this.pushModal(screenName.EDITOR, {
      title: "邮箱",
      placeholder: "输入邮箱",
      value: this.#typedEmail ?? email,
      keyboardType: "email-address",
      autoComplete: "email",
      style: { name: "邮箱" },
      onChangeValue: (value: string | number) => void this.updateEmail(String(value)),
    });
  }

  async updateEmail(email: string): Promise<void> {
    this.#typedEmail = email;
    const { success } = await this.callServer(api.updateEmail, { value: email });
    if (!success) return;
    this.#typedEmail = undefined;
    this.#adviser.setData((user) => ({ ...user, email }));
  }

  readonly #onLogout = this.submitOnce(async () => {
    await this.withLoadingView(() => signOut());
    return true;
  });

  #presses(user: User): ProfilePresses {
    const own = { user, store };
    const open = (name: typeof screenName.USER_MOBILE_STEP_0 | typeof screenName.USER_PASSWORD) =>
      this.#edit((current) => this.pushModal(name, { user: current, store }));
    return {
      portrait: () => this.showActionSheet(pictureSourceSheet((from) => void this.onChangeAvatar(from))),
      mobile: () => void open(screenName.USER_MOBILE_STEP_0),
      email: () => void this.#edit((current) => this.onChangeEmail(current)),
      department: () => this.pushModal(screenName.USER_DESPARTMENT, { empDeptVoList: user.empDeptVoList }),
      password: () => void open(screenName.USER_PASSWORD),
      gesture: () => this.pushModal(screenName.USER_GESTURE_PASSWORD, own),
      message: () => this.pushModal(screenName.USER_MESSAGE, own),
      version: () => this.pushModal(screenName.USER_VERSION),
    };
  }

  override renderBody() {
    const user = this.#adviser.data ?? this.signedIn.user;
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
