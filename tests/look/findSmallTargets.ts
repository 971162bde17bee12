/** Runs in the page. Returns a message for each control whose touch area is smaller than 44 × 44 px, regardless of its visible size. */
export function findSmallTargets(): string[] {
  // One pixel less than 44, because of thin borders and rounding.
  const minSize = 43;

  const areaOf = (control: Element) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    const isHit = (dx: number, dy: number) => control.contains(document.elementFromPoint(x + width / 2 + dx, y + height / 2 + dy));
    const reach = (dx: number, dy: number) => {
      let length = 0;
      while (length < minSize && isHit(dx * length, dy * length)) length += 1;
      return length;
    };
    const area = { width: reach(-1, 0) + reach(1, 0), height: reach(0, -1) + reach(0, 1) };
    return { ...area, isSmall: Math.min(area.width, area.height) < minSize, isThere: area.width > 0 };
  };

  /** Scrolls a control to the middle before it is measured, because the edge of its list may cut it off. */
  const wholeAreaOf = (control: Element) => {
    const places: [Element, number, number][] = [];
    for (let outer = control.parentElement; outer; outer = outer.parentElement) places.push([outer, outer.scrollLeft, outer.scrollTop]);
    control.scrollIntoView({ block: "center", inline: "center" });
    const area = areaOf(control);
    for (const [outer, left, top] of places) outer.scrollTo(left, top);
    return area;
  };

  const controls = document.querySelectorAll("button:enabled, a[href], label, :is(input, textarea):enabled:not(label *)");
  return [...controls].flatMap((control) => {
    const inSight = areaOf(control);
    if (!inSight.isThere || !inSight.isSmall) return [];
    const { width, height, isSmall } = wholeAreaOf(control);
    const name = control.ariaLabel || control.textContent || control.tagName;
    return isSmall ? [`hard to hit: ${name.slice(0, 30)}, ${width} × ${height}`] : [];
  });
}
