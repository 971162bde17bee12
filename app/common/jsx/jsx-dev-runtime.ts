import * as react from "react/jsx-dev-runtime";
import { drawable } from "./drawable";
import { placed } from "./placed";

/** The same for developers. */
export { Fragment } from "react/jsx-dev-runtime";
export const jsxDEV: typeof react.jsxDEV = (type, props, ...others) =>
  react.jsxDEV(type, placed(type, drawable(type, props as object)), ...others);
