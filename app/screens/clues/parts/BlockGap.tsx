/*
 * Draws a transparent divider, so the background shows through the gap.
 */
import { Divider } from "@/uiKit";

export const BlockGap = () => <Divider height={14} backgroundColor="transparent" />;
