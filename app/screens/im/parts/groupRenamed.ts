import { ImModule } from "@/native/chat/ImModule";
import type { Unsubscribe } from "@/native/createSignal";
import { deviceEvents } from "@/native/deviceEvents";
import { parseImReply } from "./parseImReply";

const EVENT = "im_update_group_name";

interface GroupName {
  groupId: string;
  name: string;
}

/** Reports that a group has been renamed on this phone or by another member. */
export const groupRenamed = {
  emit: ({ groupId, name }: GroupName): void => deviceEvents.emit(EVENT, { groupId, name }),

  /** Calls the listener with each new name of this group. */
  on(groupId: string | undefined, listener: (name: string) => void): Unsubscribe {
    const stopHere = deviceEvents.on(EVENT, (payload) => {
      const renamed = payload as GroupName;
      if (renamed.groupId === groupId) listener(renamed.name);
    });
    const stopElsewhere = onNewNameInChats(groupId, listener);
    return () => {
      stopHere();
      stopElsewhere();
    };
  },
};

/**
 * Calls the listener when the group has a new name in the conversations. Refreshes without a new name are ignored, because
 * after a rename on this phone the conversations contain the old name for a moment.
 */
function onNewNameInChats(groupId: string | undefined, listener: (name: string) => void): Unsubscribe {
  let known = nameInChats(groupId);
  return ImModule.on("ConversationRefresh", async () => {
    const before = known;
    known = nameInChats(groupId);
    const name = await known;
    if (name && name !== (await before)) listener(name);
  });
}

async function nameInChats(groupId: string | undefined): Promise<string | undefined> {
  return parseImReply<{ groupName?: string }>(await ImModule.getGroupName({ conversationId: groupId }))?.groupName;
}
