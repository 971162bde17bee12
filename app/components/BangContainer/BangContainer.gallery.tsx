/*
 * Provides a gallery example in which holding the board fires a burst under the finger until it is
 * lifted.
 */
import { useRef, type PointerEvent } from "react";
import { BangContainer, type BangContainerHandle } from "./BangContainer";

function Board() {
  const bangs = useRef<BangContainerHandle>(null);
  const hold = ({ clientX, clientY, currentTarget }: PointerEvent) => {
    // The overlay lies at the board's top left corner, so the pointer's position in the window is
    // converted to one inside the board.
    const { left, top } = currentTarget.getBoundingClientRect();
    bangs.current?.bangStart(1, { x: clientX - left, y: clientY - top });
  };
  const release = () => bangs.current?.bangEnd(1);
  return (
    <div
      style={{ position: "relative", padding: "200px 14px 40px", background: "#fff", textAlign: "center", userSelect: "none" }}
      onPointerDown={hold}
      onPointerUp={release}
    >
      今日线索达人 周雅琴：按住点赞
      <BangContainer ref={bangs} />
    </div>
  );
}

export default {
  按住点赞: <Board />,
};
