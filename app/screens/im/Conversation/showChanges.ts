import type { ZVIMUIHandle } from "@/components/IM/ZVIMUI";
import type { ChatRow } from "./messages/chatRows";

/** Updates only the changed rows in the chat view, so that it keeps its scroll position. */
export function showChanges(chat: ZVIMUIHandle, before: readonly ChatRow[], rows: readonly ChatRow[]): void {
  const shown = new Map(before.map((row) => [row.id, row]));
  const ids = new Set(rows.map(({ id }) => id));
  const first = Math.max(
    rows.findIndex(({ id }) => shown.has(id)),
    0,
  );
  const newer = rows.slice(first).filter(({ id }) => !shown.has(id));
  if (first > 0) chat.insertMessagesToTop(rows.slice(0, first));
  for (const row of rows) if (shown.has(row.id) && shown.get(row.id) !== row) chat.updateMessage(row);
  for (const row of before) if (!ids.has(row.id)) chat.removeMessage(row);
  if (newer.length > 0) chat.appendMessages(newer);
  // Messages that arrive late after a lost connection may belong above those that the adviser has sent meanwhile.
  chat.sortMessages(rows);
}
