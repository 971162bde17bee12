import { enumType } from "./enumType";
import { global } from "./global";

/**
 * True if the enterprise has the edition with targets and fees. The edition is known only some time after the start, so call
 * this function at every render.
 */
export const isKro = (): boolean => global.appSystemVersion === enumType.systemType.KRO;

/**
 * True if the enterprise has the edition in which advisers choose their enterprise before signing in. Unlike `env.isPlexa`,
 * which is set by the build, this may come from the platform.
 */
export const isKroPlexa = (): boolean => global.appSystemVersion === enumType.systemType.KRO_PLEXA;
