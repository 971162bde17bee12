import { useImperativeHandle, useState, type Ref } from "react";
import { Burst, type Anchor } from "../Bang/Burst";

export interface BangContainerHandle {
  /**
   * Starts a burst for the row that `index` identifies, at a point relative to the container's top left corner. If an
   * earlier burst of this row still shows, it continues at its old place.
   */
  bangStart(index: number, layout: Anchor): void;
  /** Ends a burst: no new waves start, but icons that are already flying continue. */
  bangEnd(index: number): void;
}

interface RowBurst {
  index: number;
  layout: Anchor;
  isFiring: boolean;
}

/** An overlay for a list. It shows a burst at each row that is held. */
export function BangContainer({ ref }: { ref?: Ref<BangContainerHandle> }) {
  const [bursts, setBursts] = useState<RowBurst[]>([]);

  useImperativeHandle(ref, () => {
    const fire = (index: number, isFiring: boolean) => (present: RowBurst[]) =>
      present.map((burst) => (burst.index === index ? { ...burst, isFiring } : burst));
    return {
      bangStart: (index, layout) =>
        setBursts((present) =>
          present.some((burst) => burst.index === index) ? fire(index, true)(present) : [...present, { index, layout, isFiring: true }],
        ),
      bangEnd: (index) => setBursts(fire(index, false)),
    };
  }, []);

  return (
    <div style={{ position: "absolute", top: 0, left: 0, zIndex: 1 }}>
      {bursts.map(({ index, layout, isFiring }) => (
        <Burst
          key={index}
          layout={layout}
          isFiring={isFiring}
          onEnd={() => setBursts((present) => present.filter((burst) => burst.index !== index))}
        />
      ))}
    </div>
  );
}
