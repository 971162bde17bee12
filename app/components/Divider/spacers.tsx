import { compact } from "@/common/compact";
import { Divider } from "./Divider";

const space = compact.screen.space.default;

/** Space between pieces, ready to be placed: `{HSpaceing}`. H lies between what stands above each other, V between neighbours in a row. */
export const HSpaceing = <Divider height={space} backgroundColor="transparent" />;
export const HMiniSpaceing = <Divider height={space / 2} backgroundColor="transparent" />;
export const VSpaceing = <Divider width={space} height={space} backgroundColor="transparent" />;
export const VMiniSpaceing = <Divider width={space} height={space / 2} backgroundColor="transparent" />;
