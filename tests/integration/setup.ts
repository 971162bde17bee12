import "./clock";
import "./sandbox";
import { beforeEach } from "vitest";

// Libraries check this property when they load, to detect a touch screen.
Object.assign(window, { ontouchstart: null });
// Makes Vitest's `window` an instance of `Window`, as in a browser. A library that looks for the window among an element's parents would
// otherwise search endlessly.
Object.defineProperty(Window, Symbol.hasInstance, { value: (object: unknown) => object === window, configurable: true });

const { resetApp } = await import("./startApp");
beforeEach(resetApp);
