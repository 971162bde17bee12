import { select, type Selection } from "d3-selection";
import { zoom, zoomIdentity, zoomTransform, type D3ZoomEvent, type ZoomBehavior } from "d3-zoom";
import { playFrames } from "@/components/Chart/playFrames";
import type { Point } from "./freePlace";
import { interpolate } from "./NodeAnimations";

const GLIDE_MS = 500;

/** At this zoom, even a graph with many areas fits into the view. */
const MIN_ZOOM = 0.05;
const MAX_ZOOM = 3;

/** The distance in px that the mouse may move during a click. */
const MAX_CLICK_MOVE = 5;

type ZoomEvent = Omit<D3ZoomEvent<HTMLElement, unknown>, "sourceEvent"> & { sourceEvent: Event | null };

/** Moves and zooms a layer within its view by touch, without rendering its content again. */
export class Camera {
  readonly #view: Selection<HTMLElement, unknown, null, undefined>;
  readonly #zoom: ZoomBehavior<HTMLElement, unknown>;
  #stopGlide = () => {};
  /** The target of `glideTo` until it is reached or the finger moves the layer. */
  #target?: Point;
  #isTouched = false;
  /** True from a long press until the finger is lifted. The layer doesn't move meanwhile. */
  #isGestureIgnored = false;
  readonly #resizes: ResizeObserver;

  constructor(view: HTMLElement, layer: HTMLElement) {
    let shown = zoomIdentity.translate(view.clientWidth / 2, view.clientHeight / 2);
    this.#zoom = zoom<HTMLElement, unknown>()
      .scaleExtent([MIN_ZOOM, MAX_ZOOM])
      .clickDistance(MAX_CLICK_MOVE)
      .on("start", ({ sourceEvent }: ZoomEvent) => {
        if (!sourceEvent) return;
        this.#stopGlide();
        this.#isTouched = true;
      })
      .on("zoom", ({ transform, sourceEvent }: ZoomEvent) => {
        if (this.#isGestureIgnored) return;
        if (sourceEvent) this.#target = undefined;
        shown = transform;
        layer.style.transform = `translate(${transform.x}px, ${transform.y}px) scale(${transform.k})`;
      })
      .on("end", ({ sourceEvent }: ZoomEvent) => {
        if (!sourceEvent) return;
        this.#isTouched = false;
        if (this.#isGestureIgnored) {
          this.#isGestureIgnored = false;
          // Prevents the click after a long press, which would hit whatever the long press has opened.
          sourceEvent.preventDefault();
          this.#view.call(this.#zoom.transform, shown);
        }
        // Continues the movement to newly opened nodes, which a tap only interrupts.
        if (this.#target) this.glideTo(this.#target);
      });
    this.#view = select(view);
    this.#view.call(this.#zoom).on("dblclick.zoom", null).call(this.#zoom.transform, shown);

    // Keeps the same point in the centre when the phone is turned.
    let { clientWidth: width, clientHeight: height } = view;
    this.#resizes = new ResizeObserver(() => {
      const [moreWidth, moreHeight] = [view.clientWidth - width, view.clientHeight - height];
      ({ clientWidth: width, clientHeight: height } = view);
      this.#view.call(this.#zoom.translateBy, moreWidth / 2 / shown.k, moreHeight / 2 / shown.k);
    });
    this.#resizes.observe(view);
  }

  /** Moves a point to the centre of the view. Waits while a finger touches the graph, and stops if the finger moves it. */
  glideTo(point: Point): void {
    this.#target = point;
    if (this.#isTouched) return;
    const { clientWidth, clientHeight } = this.#view.node()!;
    const [x, y] = zoomTransform(this.#view.node()!).invert([clientWidth / 2, clientHeight / 2]);
    this.#stopGlide();
    this.#stopGlide = playFrames(GLIDE_MS, (elapsed) => {
      const middle = interpolate({ x, y }, point, elapsed / GLIDE_MS);
      this.#view.call(this.#zoom.translateTo, middle.x, middle.y);
      if (elapsed === GLIDE_MS) this.#target = undefined;
    });
  }

  /** Ignores the finger's movements until it is lifted. */
  ignoreGesture(): void {
    this.#isGestureIgnored = this.#isTouched;
  }

  stop(): void {
    this.#stopGlide();
    this.#resizes.disconnect();
    this.#view.on(".zoom", null);
  }
}
