interface Tab {
  left: number;
  width: number;
}

/**
 * Returns the underline's place for a scroll position. At rest it is centred under its tab. During the first half of a swipe
 * its far end moves to the next tab, and during the second half its near end follows. Returns undefined outside the tabs.
 */
export function underlineAt(position: number, tabs: readonly Tab[], restingWidth: number): Tab | undefined {
  const index = Math.floor(position);
  const done = position - index;
  const tab = tabs[index];
  if (!tab) return undefined;
  const left = centre(tab) - restingWidth / 2;
  if (done === 0) return { left, width: restingWidth };

  const next = tabs[index + 1];
  if (!next) return undefined;
  const way = centre(next) - centre(tab);
  return done < 0.5
    ? { left, width: restingWidth + way * 2 * done }
    : { left: left + way * (2 * done - 1), width: restingWidth + way * (2 - 2 * done) };
}

const centre = ({ left, width }: Tab) => left + width / 2;
