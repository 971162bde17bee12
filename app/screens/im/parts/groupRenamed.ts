import { deviceEvents } from "@/native/deviceEvents";

const EVENT = "im_update_group_name";

interface GroupName {
  groupId: string;
  name: string;
}

/** A group got another name on this phone. */
export const groupRenamed = {
  tell: ({ groupId, name }: GroupName): void => deviceEvents.emit(EVENT, { groupId, name }),

  /** Told of this group alone. Answers how to stop. */
  on: (groupId: string | undefined, listener: (name: string) => void): (() => void) =>
    deviceEvents.on(EVENT, (payload) => {
      const renamed = payload as GroupName;
      if (renamed.groupId === groupId) listener(renamed.name);
    }),
};
