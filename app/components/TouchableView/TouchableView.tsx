import type { TouchableViewProps } from "@/screen/overlays";

/** Stays hidden, as it does without unread messages, until it can count them. */
export function TouchableView(_: TouchableViewProps) {
  return null;
}
