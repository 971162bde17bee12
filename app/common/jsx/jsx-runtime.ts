import * as react from "react/jsx-runtime";
import { drawable } from "./drawable";
import { placed } from "./placed";

// What the compiler makes of every element in this app: see `jsxImportSource` in vite.config.ts.
export { Fragment } from "react/jsx-runtime";
export const jsx: typeof react.jsx = (type, props, key) => react.jsx(type, placed(type, drawable(type, props as object)), key);
export const jsxs: typeof react.jsxs = (type, props, key) => react.jsxs(type, placed(type, drawable(type, props as object)), key);
