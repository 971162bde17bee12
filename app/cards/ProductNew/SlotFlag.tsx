/*
 * Draws a product's status as a flag, with a dash for a missing text and grey for a status without
 * a colour.
 */
import { enumType } from "@/common";
import type { LayoutSlots } from "@/common/productItemModel/layoutfieldsParse";
import { statusColor } from "../StatusFlag/statusColor";
import { StatusFlag } from "../StatusFlag/StatusFlag";

export const SlotFlag = ({ slots: { status, statusStr } }: { slots: LayoutSlots }) => (
  <StatusFlag text={statusStr || "-"} color={enumType.product.statusColor[status] ?? statusColor.grey} />
);
