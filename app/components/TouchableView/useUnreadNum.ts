import { useEffect, useState } from "react";
import { GlobalNotification } from "@/common/GlobalNotification";
import { Latest } from "@/common/Latest";
import { countUnread } from "@/native/countUnread";
import { ImModule } from "@/native/ImModule";

/** Counts the unread messages whenever a conversation has changed. A count that fails leaves the number as it was. */
export function useUnreadNum(first: number): number {
  const [unreadNum, setUnreadNum] = useState(first);
  useEffect(() => {
    const newest = new Latest<void>();
    const stop = ImModule.on("ConversationRefresh", async () => {
      const total = await newest.ask(undefined, countUnread).catch(() => undefined);
      if (total === undefined) return;
      setUnreadNum(total);
      GlobalNotification.updateImConversationRefreshListeners();
    });
    return () => {
      stop();
      newest.forget();
    };
  }, []);
  return unreadNum;
}
