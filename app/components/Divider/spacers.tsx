import { compact } from "@/common/compact";
import { Divider } from "./Divider";

const space = compact.screen.space.default;

/** Elements that add space, used as `{HSpaceing}`. Those with H separate elements in a column, those with V elements in a row. */
export const HSpaceing = <Divider height={space} backgroundColor="transparent" />;
export const HMiniSpaceing = <Divider height={space / 2} backgroundColor="transparent" />;
export const VSpaceing = <Divider width={space} height={space} backgroundColor="transparent" />;
export const VMiniSpaceing = <Divider width={space} height={space / 2} backgroundColor="transparent" />;
