import { useEffect, useEffectEvent, useState } from "react";
import { api, global, screenName, storage, track } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ClueMessage } from "@/net/records/Clue";
import { ownKey } from "@/storage/ownKey";
import type { CardFactory } from "../../engine/CardFactory";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import { ClueMessages } from "./ClueMessages";

const POLLING_MS = 120_000;

interface Clues {
  messages: readonly ClueMessage[];
  isNew: boolean;
}

/** The latest visits to what the adviser has shared. */
export const ActivityNotificationCard: CardFactory = (config, { context, pictureAt, pushModal }) => {
  const seenKey = ownKey(global.STORAGE_GLOBAL_NEW_CLUE);
  const load = async (): Promise<ApiResult<Clues>> => {
    const reply = await api.getActivityMessage();
    const { data: messages, ...answer } = mapReply(reply, (list) => (Array.isArray(list) ? list : undefined));
    if (!messages) return answer;
    const seen = await storage.get(seenKey);
    return { ...answer, data: { messages, isNew: hasUnseen(messages, seen) } };
  };

  return function ActivityNotification({ ref }) {
    const { data, isPending, refresh } = useCardData(ref, load);
    const [pressed, setPressed] = useState<typeof data>();
    const isNew = data !== undefined && data.isNew && data !== pressed;

    const poll = useEffectEvent(() => void refresh());
    useEffect(() => {
      const timer = setInterval(() => poll(), POLLING_MS);
      return () => clearInterval(timer);
    }, []);

    // Clues count as seen only after they have been shown.
    useEffect(() => {
      const ids = data?.messages.map(({ id }) => id);
      // If the phone's storage is full, the dot for new clues stays until the adviser presses the card.
      void storage.trySave(seenKey, ids);
    }, [data]);

    const open = () => {
      setPressed(data);
      track.point({ config, messages: data?.messages, isNew });
      pushModal(screenName.LEADS_MARKETING_CLUE_ALARM, context);
    };
    return <ClueMessages icon={pictureAt(config.icon)} messages={data?.messages} isPending={isPending} isNew={isNew} onPress={open} />;
  };
};

/** Returns whether there is a message whose id isn't in `seen`. `seen` is a list of ids, a single id or undefined. */
function hasUnseen(messages: readonly ClueMessage[], seen: unknown): boolean {
  const ids = Array.isArray(seen) ? seen : [seen];
  return messages.some(({ id }) => !ids.includes(id));
}
