/*
 * Tests how the camera moves and zooms the graph, using synthetic touch events on a view of 400 by
 * 600 pixels. The camera writes its position into the layer's transform, and `shown` reads it back
 * to tell where a point of the graph appears. Positions add up within a test, so each expected
 * number depends on the gestures before it.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { Camera } from "./Camera";

let view: HTMLElement;
let layer: HTMLElement;
let camera: Camera;

/** Reports a new size of the view. */
let resize = () => {};
const size = (width: number, height: number) => ({
  clientWidth: { value: width, configurable: true },
  clientHeight: { value: height, configurable: true },
});

beforeEach(() => {
  // Keeps the camera's callback instead of observing anything, so that a test can report a new
  // size by calling `resize`.
  const Observer = class {
    constructor(report: () => void) {
      resize = report;
    }
    observe() {}
  };
  vi.stubGlobal("ResizeObserver", Observer);
  // Every media query matches. The tests rely on `glideTo` having its effect at once, since they
  // never wait for an animation.
  vi.spyOn(window, "matchMedia").mockReturnValue({ matches: true } as MediaQueryList);
  [view, layer] = [document.createElement("div"), document.createElement("div")];
  Object.defineProperties(view, size(400, 600));
  // Without this property, touches are ignored.
  Object.assign(view, { ontouchstart: null });
  document.body.replaceChildren(view);
  camera = new Camera(view, layer);
});

/** Dispatches a touch event. `fingers` contains the x coordinate of each finger. */
function touch(type: string, ...fingers: number[]): Event {
  // All fingers are at a height of 300, the middle of the view, so these gestures only move the
  // graph sideways.
  const touches = fingers.map((clientX, identifier) => ({ clientX, clientY: 300, identifier }));
  const event = new Event(type, { bubbles: true, cancelable: true });
  view.dispatchEvent(
    Object.assign(event, { touches, changedTouches: type === "touchend" ? [{ identifier: 0 }, { identifier: 1 }] : touches }),
  );
  return event;
}

/** Converts a point of the graph into its position in the view. Also returns the zoom. */
function shown(x: number, y = 0) {
  // Takes the first three numbers of the transform as left, top and zoom, so it depends on that
  // order.
  const [left = 0, top = 0, zoom = 1] = layer.style.transform.match(/-?[\d.]+/g)!.map(Number);
  return { x: left + x * zoom, y: top + y * zoom, zoom };
}

it("zooms around the point between two fingers, up to three times the original size", () => {
  expect(shown(0)).toEqual({ x: 200, y: 300, zoom: 1 });
  camera.glideTo({ x: 1000, y: 500 });
  expect(shown(1000, 500)).toEqual({ x: 200, y: 300, zoom: 1 });
  touch("touchstart", 0, 400);
  // The distance shrinks from 400 to 100, which gives a zoom of 0.25. The middle stays at 200, and
  // so does the point shown there.
  touch("touchmove", 150, 250);
  expect(shown(1000, 500)).toEqual({ x: 200, y: 300, zoom: 0.25 });
  touch("touchend");
  touch("touchstart", 190, 210);
  // The distance grows from 20 to 400, a factor of 20. From 0.25 that would be 5, so the limit of
  // 3 applies.
  touch("touchmove", 0, 400);
  expect(shown(1000, 500)).toEqual({ x: 200, y: 300, zoom: 3 });
  touch("touchend");
  camera.glideTo({ x: -70, y: 10 });
  expect(shown(-70, 10)).toEqual({ x: 200, y: 300, zoom: 3 });
});

it("follows the finger that moves the graph, except after a long press", () => {
  touch("touchstart", 100);
  camera.glideTo({ x: 1000, y: 0 });
  // The finger moves by 30, from 200 to 230. The glide requested during the touch is dropped, as
  // the finger takes precedence.
  touch("touchmove", 130);
  expect(shown(0).x).toBe(230);
  expect(touch("touchend").defaultPrevented).toBe(false);

  touch("touchstart", 100);
  camera.ignoreGesture();
  // These 80 pixels must not count. The next touch moves by -10 from the earlier 230, which gives
  // 220.
  touch("touchmove", 180);
  expect(touch("touchend").defaultPrevented).toBe(true);
  touch("touchstart", 100);
  touch("touchmove", 90);
  expect(shown(0).x).toBe(220);
  touch("touchend");

  // A tap only delays the movement.
  touch("touchstart", 100);
  camera.glideTo({ x: 1000, y: 0 });
  expect(shown(0).x).toBe(220);
  touch("touchend");
  expect(shown(1000).x).toBe(200);
});

it("keeps the same point in the centre when the phone is turned", () => {
  touch("touchstart", 100, 300);
  // Halves the distance from 200 to 100, so the zoom is 0.5 when the view changes its size.
  touch("touchmove", 150, 250);
  touch("touchend");
  camera.glideTo({ x: 70, y: 10 });
  Object.defineProperties(view, size(600, 400));
  resize();
  // The new centre of 600 by 400 is (300, 200), and the zoom is unchanged.
  expect(shown(70, 10)).toEqual({ x: 300, y: 200, zoom: 0.5 });
});
