import "./clock";
import "./sandbox";
import { beforeEach } from "vitest";

// Libraries check this property when they load, to detect a touch screen.
Object.assign(window, { ontouchstart: null });
// Vitest's `window` isn't an instance of `Window`. A library that searches for the window through all parents would never end.
Object.defineProperty(Window, Symbol.hasInstance, { value: (object: unknown) => object === window, configurable: true });

const { resetApp } = await import("./startApp");
beforeEach(resetApp);
