import { useState } from "react";

interface Props {
  /** The picture's address. */
  source?: string;
  /** What stands there without a picture, and for one that can't be had. By default nothing does. */
  insteadOf?: string;
  className?: string;
}

/** One of the card's pictures, in a place of its own size: nothing moves when it arrives. */
export function CardPicture({ source, insteadOf, className }: Props) {
  const [missing, setMissing] = useState<string>();
  const shown = source && source !== missing ? source : insteadOf;
  return <span className={className}>{shown && <img src={shown} alt="" draggable={false} onError={() => setMissing(source)} />}</span>;
}
