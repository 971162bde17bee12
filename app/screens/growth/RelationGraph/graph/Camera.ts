import { select, type Selection } from "d3-selection";
import { zoom, zoomIdentity, zoomTransform, type D3ZoomEvent, type ZoomBehavior } from "d3-zoom";
import { playFrames } from "@/components/Chart/playFrames";
import type { Point } from "./freePlace";
import { between } from "./NodeAnimations";

const GLIDE_MS = 500;

/** From where even a graph with many areas shows as a whole. */
const FURTHEST = 0.05;
const CLOSEST = 3;

/** How far a mouse may slip and still click. */
const STILL = 5;

type Move = Omit<D3ZoomEvent<HTMLElement, unknown>, "sourceEvent"> & { sourceEvent: Event | null };

/** Lets fingers move and zoom a layer within its view, without drawing anything anew. */
export class Camera {
  readonly #view: Selection<HTMLElement, unknown, null, undefined>;
  readonly #zoom: ZoomBehavior<HTMLElement, unknown>;
  #stopGlide = () => {};
  /** Where a glide leads that hasn't ended. */
  #goal?: Point;
  #isTouched = false;
  /** The finger that is down has opened something and moves nothing more. */
  #isHeld = false;

  constructor(view: HTMLElement, layer: HTMLElement) {
    let shown = zoomIdentity.translate(view.clientWidth / 2, view.clientHeight / 2);
    this.#zoom = zoom<HTMLElement, unknown>()
      .scaleExtent([FURTHEST, CLOSEST])
      .clickDistance(STILL)
      .on("start", ({ sourceEvent }: Move) => {
        if (!sourceEvent) return;
        this.#stopGlide();
        this.#isTouched = true;
      })
      .on("zoom", ({ transform, sourceEvent }: Move) => {
        if (this.#isHeld) return;
        if (sourceEvent) this.#goal = undefined;
        shown = transform;
        layer.style.transform = `translate(${transform.x}px, ${transform.y}px) scale(${transform.k})`;
      })
      .on("end", ({ sourceEvent }: Move) => {
        if (!sourceEvent) return;
        this.#isTouched = false;
        if (this.#isHeld) {
          this.#isHeld = false;
          // The click that would follow is meant for nothing that has opened there.
          sourceEvent.preventDefault();
          this.#view.call(this.#zoom.transform, shown);
        }
        // A tap while people fly is no wish to miss them.
        if (this.#goal) this.glideTo(this.#goal);
      });
    this.#view = select(view);
    this.#view.call(this.#zoom).on("dblclick.zoom", null).call(this.#zoom.transform, shown);
  }

  /** Brings a point into the middle. Waits for a finger that is on the graph, and gives way to one that moves it. */
  glideTo(point: Point): void {
    this.#goal = point;
    if (this.#isTouched) return;
    const { clientWidth, clientHeight } = this.#view.node()!;
    const [x, y] = zoomTransform(this.#view.node()!).invert([clientWidth / 2, clientHeight / 2]);
    this.#stopGlide();
    this.#stopGlide = playFrames(GLIDE_MS, (elapsed) => {
      const middle = between({ x, y }, point, elapsed / GLIDE_MS);
      this.#view.call(this.#zoom.translateTo, middle.x, middle.y);
      if (elapsed === GLIDE_MS) this.#goal = undefined;
    });
  }

  /** Until the finger is lifted that is down now. */
  hold(): void {
    this.#isHeld = this.#isTouched;
  }

  stop(): void {
    this.#stopGlide();
    this.#view.on(".zoom", null);
  }
}
