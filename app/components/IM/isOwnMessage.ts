/*
 * Tells whether the reader sent the message. `isSameId` also decides about missing ids.
 */
import { isSameId } from "@/common/isSameId";
import type { RowProps } from "./RowProps";

export const isOwnMessage = ({ user, fromUserId }: Pick<RowProps, "user" | "fromUserId">) => isSameId(user?.id, fromUserId);
