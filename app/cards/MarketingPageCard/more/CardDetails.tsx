/*
 * Keeps whether the details of a card are unfolded, and builds their rows only while they are.
 */
import { useState } from "react";
import type { User } from "@/common/User";
import { CardToggle } from "./CardToggle";
import { contactRows } from "./contactRows";
import { DetailRows } from "./DetailRows";

interface Props {
  user: Partial<User>;
  toast?: (text: string) => void;
}

/** The adviser's contact details and introduction, which can be unfolded. */
export function CardDetails({ user, toast }: Props) {
  // Starts folded again on each mount, so a new `key` from the parent folds the details.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <CardToggle isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && <DetailRows rows={contactRows(user)} toast={toast} />}
    </>
  );
}
