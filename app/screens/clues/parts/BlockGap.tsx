import { Divider } from "@/uiKit";

/** Parts the white blocks of these screens. */
export const BlockGap = () => <Divider height={14} backgroundColor="transparent" />;
