import "./clock";
import "./sandbox";
import { beforeEach } from "vitest";

// When libraries load, they look for this to find out whether there is a touch screen.
Object.assign(window, { ontouchstart: null });
// Vitest's window isn't one by its class, and a library that climbs up to it would never end.
Object.defineProperty(Window, Symbol.hasInstance, { value: (object: unknown) => object === window, configurable: true });

const { resetApp } = await import("./startApp");
beforeEach(resetApp);
