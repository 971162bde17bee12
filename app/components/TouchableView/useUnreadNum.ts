import { useEffect, useState } from "react";
import { GlobalNotification } from "@/common/GlobalNotification";
import { LatestRequest } from "@/common/LatestRequest";
import { countUnread } from "@/native/chat/countUnread";
import { ImModule } from "@/native/chat/ImModule";

/** Counts the unread messages, at first and after each change of a conversation. If a count fails, the number stays the same. */
export function useUnreadNum(first: number): number {
  const [unreadNum, setUnreadNum] = useState(first);
  useEffect(() => {
    const newest = new LatestRequest();
    const count = () => newest.run(countUnread).catch(() => undefined);
    // 0 may also mean that nothing has loaded yet. The initial number then stays until the next change.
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
