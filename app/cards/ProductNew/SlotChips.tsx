/*
 * Draws the three assist values of a layout as blue tags, in the order of their slots.
 */
import type { LayoutSlots } from "@/common/productItemModel/layoutfieldsParse";
import { labelLooks } from "../TagLabel/labelLooks";
import { TagLabel } from "../TagLabel/TagLabel";

/** The further values of a layout, without their names. */
export function SlotChips({ slots, className }: { slots: LayoutSlots; className?: string }) {
  // `flatMap` removes the empty arrays that stand for missing or empty values, so no blank tag is
  // drawn.
  const values = [slots.assist_one, slots.assist_two, slots.assist_three].flatMap((slot) => slot?.value || []);
  if (values.length === 0) return null;
  return (
    <span className={className}>
      {values.map((value, index) => (
        <TagLabel key={index} value={value} {...labelLooks.blue} />
      ))}
    </span>
  );
}
