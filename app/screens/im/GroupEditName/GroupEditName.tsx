/*
 * Edits a group's name in a single field and saves it when the header button is pressed. A changed
 * name goes to the server first, then to the other screens through `groupRenamed`, and only then
 * does the screen close.
 */
import { api } from "@/common";
import type { ImGroupInfo } from "@/net/records/ImGroup";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen, Setting } from "@/uiKit";
import { groupRenamed } from "../parts/groupRenamed";

export interface GroupEditNameParams {
  groupInfo: ImGroupInfo;
}

/** Renames a group. Only its owner can open this screen. */
export class GroupEditName extends Screen<GroupEditNameParams, { name: string }> {
  static override readonly screenOptions: ScreenOptions = { title: "编辑群名称" };

  /**
   * Initialised right after `super()` returns, so the constructor can already use it. A group
   * without a name starts with an empty field.
   */
  readonly #oldName = this.props.groupInfo.name ?? "";

  constructor(props: GroupEditName["props"]) {
    super(props);
    this.state = { ...this.state, name: this.#oldName };
  }

  readonly #save = this.submitOnce(async () => {
    const { name } = this.state;
    if (name !== this.#oldName) {
      // Serves as both the request and the event, so the other screens get exactly the name that
      // was saved.
      const renamed = { groupId: this.props.groupInfo.groupId, name, userId: this.signedIn.user.id };
      const { success } = await this.callServer(withFallbackMessage(api.updateChatGroup, "修改群名称失败"), renamed);
      // Leaves before the event and before closing, so a refused name stays in the field for
      // another try.
      if (!success) return false;
      groupRenamed.emit(renamed);
    }
    // An unchanged name gets here directly, without a request or an event.
    this.back();
    return true;
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: "完成", onPressRight: this.#save });
  }

  override renderBody() {
    const item = { name: "群聊名称", value: this.state.name, maxLength: 10 };
    return <Setting type="input" item={item} onChangeText={(name) => this.setState({ name })} />;
  }
}
