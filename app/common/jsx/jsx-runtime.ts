import * as react from "react/jsx-runtime";
import { drawable } from "./drawable";

// What the compiler makes of every element in this app: see `jsxImportSource` in vite.config.ts.
export { Fragment } from "react/jsx-runtime";
export const jsx: typeof react.jsx = (type, props, key) => react.jsx(type, drawable(type, props as object), key);
export const jsxs: typeof react.jsxs = (type, props, key) => react.jsxs(type, drawable(type, props as object), key);
