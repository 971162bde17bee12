import { imInfoStorage, screenName } from "@/common";
import { Latest } from "@/common/Latest";
import { alert } from "@/native/dialogs/alert";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { groupRenamed } from "../parts/groupRenamed";
import { onGroupNotice } from "../parts/onGroupNotice";
import { PICKER } from "../parts/PICKER";
import { leaveGroup } from "./leaveGroup";
import { loadGroup, type LoadedGroup } from "./loadGroup";
import { MemberGrid } from "./MemberGrid";

export interface GroupSettingParams {
  groupId: string;
}

interface GroupSettingState extends Partial<LoadedGroup> {
  /** The adviser's own. */
  account?: string;
}

/** Who is in a group and what it is called; the way out of it. */
export class GroupSetting extends Screen<GroupSettingParams, GroupSettingState> {
  readonly #newest = new Latest();

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { groupId } = this.props;
    this.until(groupRenamed.on(groupId, (name) => this.setState(({ group }) => ({ group: group && { ...group, name } }))));
    this.until(onGroupNotice(groupId, () => void this.#renew()));
    const { data } = await this.untilLoaded(loadGroup, groupId, this.signedIn.user);
    this.setState({ ...data, account: (await imInfoStorage.getImInfo())?.identifier });
  }

  /** Somebody came, left or renamed it. What shows stays until there is something newer. */
  async #renew(): Promise<void> {
    const reply = await this.#newest.ask(undefined, () => loadGroup(this.props.groupId, this.signedIn.user));
    if (reply?.data) this.setState(reply.data);
  }

  readonly #invite = () => this.showModal(screenName.IM_CONVERSATION_SELECT_EXPERT, { type: PICKER.INVITE, groupId: this.props.groupId });

  readonly #askToLeave = () =>
    alert("是否退出群聊", "退出后不会再接收此群聊消息，且会话列表中不会再展示此群", [
      { text: "取消", style: "cancel" },
      { text: "确定", onPress: () => void this.#leave() },
    ]);

  readonly #leave = this.once(async () => {
    const { success } = await this.askServer(leaveGroup, { userId: this.signedIn.user.id, groupId: this.props.groupId });
    if (success) this.backToRoot();
    return success;
  });

  override renderBody() {
    const { group, members, account } = this.state;
    if (!group || !members) return null;
    const isOwner = account !== undefined && account === group.ownerAccount;
    const rename = () => this.pushModal(screenName.IM_CONVERSATION_GROUP_EDIT_NAME, { groupInfo: group });
    return (
      <>
        <MemberGrid members={members} onAdd={this.#invite} />
        <Setting
          type="button"
          item={{ name: "群聊名称", value: group.name || "未命名" }}
          indicator={{ visible: isOwner }}
          onPress={isOwner ? rename : undefined}
        />
        {HSpaceing}
        <Button onPress={this.#askToLeave}>退出群聊</Button>
      </>
    );
  }
}
