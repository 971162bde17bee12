import { api, global } from "@/common";
import type { User } from "@/common/User";
import { appState } from "@/native/appState";
import { DeviceModule } from "@/native/DeviceModule";
import { HSpaceing, Screen } from "@/uiKit";
import { alertRows, typeRowsFor } from "./noticeRows";
import { Hint, NoticeSwitches } from "./NoticeSwitches";

interface Change {
  isOn: boolean;
}

interface MessageSettingsState {
  /** The latest change of each switch that is still to be saved. */
  changes: Record<string, Change | undefined>;
  /** Whether the phone lets the app post notices. */
  areNotificationsEnabled: boolean;
}

/** Which notices reach the adviser, and how. */
export class MessageSettings extends Screen<{ user: User }, MessageSettingsState> {
  /** 1 is on. Every switch is on until the record is known. */
  readonly #settings = this.query(() => api.getMessageSetting({}));
  /** The record is sent whole, so each save needs the outcome of the one before. */
  #lastSave = Promise.resolve();
  /** The phone's permission, which is sent with the next save. */
  #permission: { receive?: number } = {};

  constructor(props: MessageSettings["props"]) {
    super(props);
    this.state = { ...this.state, changes: {}, areNotificationsEnabled: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(appState.onChange((state) => state === "active" && void this.#readPermission()));
    void this.#readPermission();
  }

  async #readPermission(): Promise<void> {
    this.setState({ areNotificationsEnabled: await DeviceModule.areNotificationsEnabled() });
  }

  /** Only the phone's own settings change the permission, so the switch goes back to what they say. */
  readonly #openPhoneSettings = async (isOn: boolean) => {
    this.#permission = { receive: Number(isOn) };
    this.setState({ areNotificationsEnabled: isOn }, () => void this.#readPermission());
    await DeviceModule.goToNotificationSetting();
    await this.#readPermission();
  };

  readonly #change = (key: string, isOn: boolean) => {
    const change = { isOn };
    this.setState(({ changes }) => ({ changes: { ...changes, [key]: change } }));
    this.#lastSave = this.#lastSave.then(async () => {
      await this.#save(key, isOn);
      // The switch may have been changed again meanwhile.
      this.setState(({ changes }) => (changes[key] === change ? { changes: { ...changes, [key]: undefined } } : null));
    });
  };

  /** Without the current record nothing is saved, or the other settings would be lost. */
  async #save(key: string, isOn: boolean): Promise<void> {
    // After a sign-out, a change that still waits for an earlier save would reach the next adviser's settings.
    if (this.props.navigator?.isRootReplaced()) return;
    const { data, error } = await this.#settings.loadIfNeeded();
    if (error || !data) return this.toast.showOnAnyScreen(error?.msg || global.NTB_SERVER_ERROR);
    const value = { ...data, ...this.#permission, [key]: Number(isOn) };
    const { success, unsaved } = await this.askServer(api.saveMessageSetting, { value });
    if (success) {
      this.#settings.setData(() => value);
      this.showToast("设置成功");
    }
    // Only the record tells whether the change was saved.
    if (unsaved === "maybe") await this.#settings.loadIfNeeded();
  }

  readonly #isOn = (key: string) => {
    const { data } = this.#settings;
    return this.state.changes[key]?.isOn ?? (!data || data[key] === 1);
  };

  override renderBody() {
    const switches = { isOn: this.#isOn, onChange: this.#change };
    return (
      <>
        <NoticeSwitches
          rows={[{ key: "receive", name: "接受新消息通知" }]}
          isOn={() => this.state.areNotificationsEnabled}
          onChange={(_key, isOn) => void this.#openPhoneSettings(isOn)}
        />
        {HSpaceing}
        <NoticeSwitches rows={alertRows} {...switches} />
        <Hint minHeight={44}>手机未打开时，收到消息，您可以设置是否需要声音提醒或震动提醒</Hint>
        <NoticeSwitches rows={typeRowsFor(Number(this.props.user.independent) === 1)} {...switches} />
        <Hint minHeight={100}>您可以选择需要新消息通知的类型</Hint>
      </>
    );
  }
}
