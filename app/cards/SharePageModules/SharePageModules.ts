/** The modules of the pages that advisers edit before they share them. Screens import them from here. */
export { ADShow } from "./ADShow/ADShow";
export { Audio } from "./Audio/Audio";
export { Calendar } from "./Calendar/Calendar";
export { Card } from "./Card/Card";
export { Common } from "./Common/Common";
export { Finance } from "./Finance/Finance";
export { Overview } from "./Overview/Overview";
export { Product } from "./Product/Product";
export { Slogan } from "./HideableModule/Slogan";
export { Stock } from "./Stock/Stock";
