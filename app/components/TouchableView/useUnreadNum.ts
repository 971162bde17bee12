import { useEffect, useState } from "react";
import { GlobalNotification } from "@/common/GlobalNotification";
import { LatestRequest } from "@/common/LatestRequest";
import { countUnread } from "@/native/chat/countUnread";
import { ImModule } from "@/native/chat/ImModule";

/** Counts the unread messages at first and whenever a conversation has changed. A count that fails leaves the number as it was. */
export function useUnreadNum(first: number): number {
  const [unreadNum, setUnreadNum] = useState(first);
  useEffect(() => {
    const newest = new LatestRequest<void>();
    const count = () => newest.run(undefined, countUnread).catch(() => undefined);
    // None may also mean that nothing is known yet: until there is news, the first number holds.
    void count().then((total) => total && setUnreadNum(total));
    const stop = ImModule.on("ConversationRefresh", async () => {
      const total = await count();
      if (total === undefined) return;
      setUnreadNum(total);
      GlobalNotification.updateImConversationRefreshListeners();
    });
    return () => {
      stop();
      newest.cancel();
    };
  }, []);
  return unreadNum;
}
