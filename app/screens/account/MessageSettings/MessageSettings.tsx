import { api, style } from "@/common";
import type { User } from "@/common/User";
import { appState } from "@/native/appState";
import { DeviceModule } from "@/native/DeviceModule";
import { saveWithCurrentData } from "@/net/saveWithCurrentData";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import { alertRows, typeRowsFor, type NoticeRow } from "./noticeRows";

interface Change {
  isOn: boolean;
}

interface MessageSettingsState {
  /** The latest unsaved change of each switch. */
  changes: Record<string, Change | undefined>;
  /** Whether the phone allows the app to show notifications. */
  areNotificationsEnabled: boolean;
}

/** The settings for notifications. */
export class MessageSettings extends Screen<{ user: User }, MessageSettingsState> {
  /** The value 1 means on. Until the settings have loaded, all switches are on. */
  readonly #settings = this.query(() => api.getMessageSetting({}));
  /** The last position of the switch 接受新消息通知. The next save also sends it. */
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

  /** Opens the phone's settings, because only they can change the permission. The switch then shows the actual permission. */
  readonly #openPhoneSettings = async (isOn: boolean) => {
    this.#permission = { receive: Number(isOn) };
    this.setState({ areNotificationsEnabled: isOn }, () => void this.#readPermission());
    await DeviceModule.goToNotificationSetting();
    await this.#readPermission();
  };

  readonly #change = async (key: string, isOn: boolean) => {
    const change = { isOn };
    this.setState(({ changes }) => ({ changes: { ...changes, [key]: change } }));
    const { success } = await this.callServer(this.#save, key, isOn);
    if (success) this.showToast("设置成功");
    // Keeps a newer change of the same switch.
    this.setState(({ changes }) => (changes[key] === change ? { changes: { ...changes, [key]: undefined } } : null));
  };

  /** Changes one setting. The others must be up to date, because each save replaces all settings. */
  readonly #save = (key: string, isOn: boolean) =>
    saveWithCurrentData(this.#settings, "getMessageSetting", async (current) => {
      const value = { ...current, ...this.#permission, [key]: Number(isOn) };
      const reply = await api.saveMessageSetting({ value });
      if (reply.success) this.#settings.setData(() => value);
      // Loads the settings again after a lost reply, because only they show whether the change was saved.
      if (reply.unsaved === "maybe") await this.#settings.loadIfNeeded();
      return reply;
    });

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

interface NoticeSwitchesProps {
  rows: NoticeRow[];
  isOn: (key: string) => boolean;
  onChange: (key: string, isOn: boolean) => void;
}

function NoticeSwitches({ rows, isOn, onChange }: NoticeSwitchesProps) {
  return rows.map(({ key, name }) => (
    <Setting key={key} type="switch" item={{ name, value: isOn(key) }} onPress={(next) => onChange(key, next === true)} />
  ));
}

/** An explanation below a group of switches. */
function Hint({ minHeight, children }: { minHeight: number; children: string }) {
  return <p style={{ ...style.hint, minHeight, margin: 0, padding: "6px 12px", textWrap: "pretty" }}>{children}</p>;
}
