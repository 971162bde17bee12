import { enumType } from "./enumType";
import { global } from "./global";

/** Whether the enterprise runs the edition with targets and fees. Known only some time after the start: ask at every drawing. */
export const isKro = (): boolean => global.appSystemVersion === enumType.systemType.KRO;
