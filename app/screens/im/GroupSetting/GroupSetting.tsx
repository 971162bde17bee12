/*
 * Shows a group's members and name, and starts inviting, renaming and leaving. The group and its
 * members come from two queries, which are kept current in two ways: a rename made in this app is
 * written straight into the loaded group, and notices from the platform invalidate both. Leaving
 * goes through a confirmation to the server, then clears the conversation on the phone, tells the
 * listeners and returns to the root screen.
 */
import { api, imInfoStorage, screenName, GlobalNotification } from "@/common";
import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { Unsubscribe } from "@/native/createSignal";
import { alert } from "@/native/dialogs/alert";
import { invalidate } from "@/net/liveData";
import { withFallbackMessage } from "@/net/withMessage";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { EXPERT_PICKER_TYPE } from "../parts/EXPERT_PICKER_TYPE";
import { groupRenamed } from "../parts/groupRenamed";
import { isNotice } from "../parts/isNotice";
import { NOT_A_MEMBER } from "../parts/NOT_A_MEMBER";
import { MemberGrid } from "./MemberGrid";

export interface GroupSettingParams {
  groupId: string;
}

/** Shows the members and the name of a group, and lets the adviser leave it. */
export class GroupSetting extends Screen<GroupSettingParams, { account?: string }> {
  /**
   * Declared before the queries that read it, since fields are initialised in order.
   */
  readonly #groupParams = { groupId: this.props.groupId, userId: this.signedIn.user.id };
  readonly #group = this.requiredQuery(() =>
    withFallbackMessage(api.chatgroupInfo, "获取群信息失败")({ ...this.#groupParams, entId: this.signedIn.user.entId }),
  );
  readonly #members = this.requiredQuery(() => withFallbackMessage(api.chatgroupMember, "获取群成员失败")(this.#groupParams));

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { groupId } = this.props;
    // Changes only the name in the loaded group, so a rename shows at once without another
    // request.
    this.onUnmount(groupRenamed.on(groupId, (name) => this.#group.setData((group) => ({ ...group, name }))));
    this.onUnmount(onGroupNotice(groupId, () => invalidate("chatgroupInfo", "chatgroupMember")));
    // Comes after both subscriptions, so no event is missed while the storage is being read.
    this.setState({ account: (await imInfoStorage.getImInfo())?.identifier });
  }

  /**
   * Fetches the group before opening the editor, which takes the given name as the old one and
   * compares against it. If there is no group, nothing opens.
   */
  readonly #rename = this.oneAtATime(async () => {
    const groupInfo = await this.loadCurrentData(this.#group);
    if (groupInfo) this.pushModal(screenName.IM_CONVERSATION_GROUP_EDIT_NAME, { groupInfo });
  });

  readonly #invite = () =>
    this.showModal(screenName.IM_CONVERSATION_SELECT_EXPERT, { type: EXPERT_PICKER_TYPE.INVITE, groupId: this.props.groupId });

  readonly #confirmLeave = () =>
    alert("是否退出群聊", "退出后不会再接收此群聊消息，且会话列表中不会再展示此群", [
      { text: "取消", style: "cancel" },
      { text: "确定", onPress: () => void this.#leave() },
    ]);

  /**
   * Resolves to false after a refusal, so the adviser can confirm again. The screen closes only
   * after success.
   */
  readonly #leave = this.submitOnce(async () => {
    const { success } = await this.callServer(leaveGroup, this.#groupParams);
    if (success) this.backToRoot();
    return success;
  });

  override renderBody() {
    const { data: group } = this.#group;
    const { data: members } = this.#members;
    const { account } = this.state;
    // Waits for both queries, so the grid and the rows below it appear together.
    if (!group || !members) return null;
    // Without the check for undefined, a group without an `ownerAccount` would seem to belong to
    // the adviser while the account is still being read.
    const isOwner = account !== undefined && account === group.ownerAccount;
    return (
      <>
        <MemberGrid members={members} onAdd={this.#invite} />
        <Setting
          type="button"
          item={{ name: "群聊名称", value: group.name || "未命名" }}
          indicator={{ visible: isOwner }}
          onPress={isOwner ? this.#rename : undefined}
        />
        {HSpaceing}
        <Button onPress={this.#confirmLeave}>退出群聊</Button>
      </>
    );
  }
}

/**
 * Leaves the group and removes it from the conversations, even if the phone can't delete its messages. `NOT_A_MEMBER`
 * counts as a success, because the reply to an earlier attempt may have got lost.
 */
async function leaveGroup(sent: { groupId: string; userId: number }) {
  const reply = await withFallbackMessage(api.chatgroupDelete, "退出群聊失败")(sent);
  // Decides everything below: a reply of `NOT_A_MEMBER` has `success: false`, but the adviser is
  // out of the group all the same.
  const hasLeft = reply.success || reply.code === NOT_A_MEMBER;
  if (hasLeft) {
    const { groupId: conversationId } = sent;
    // Without the `catch`, a rejected deletion would skip the notification below and the group
    // would stay in the conversations.
    await ImModule.deleteConversationType({ type: ImModule.TIM_GROUP, conversationId, isDeleteMsg: true }).catch(console.warn);
    GlobalNotification.updateImQuitGroupListeners(conversationId);
  }
  // `success` must follow the spread, or the `false` of a `NOT_A_MEMBER` reply would win and keep
  // the screen open.
  return { ...reply, success: hasLeft };
}

/** Calls the listener when the platform reports in the group that somebody has joined, left or renamed it. */
const onGroupNotice = (groupId: string, listener: () => void): Unsubscribe =>
  ImModule.on("Message", (json) => {
    const messages = JSON.parse(json) as ImNativeMessage[];
    // Messages arrive in batches. `some` calls the listener once per batch, even if it holds
    // several notices for this group.
    if (messages.some(({ conversationId, tMsgId }) => conversationId === groupId && isNotice(tMsgId))) listener();
  });
