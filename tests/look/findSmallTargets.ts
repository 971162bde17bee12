/** Runs in the page: says which controls offer a finger less than 44 × 44 px, however large they are drawn. */
export function findSmallTargets(): string[] {
  // A hairline or half a pixel may be missing.
  const enough = 43;

  const areaOf = (control: Element) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    const isHit = (dx: number, dy: number) => control.contains(document.elementFromPoint(x + width / 2 + dx, y + height / 2 + dy));
    const reach = (dx: number, dy: number) => {
      let length = 0;
      while (length < enough && isHit(dx * length, dy * length)) length += 1;
      return length;
    };
    const area = { width: reach(-1, 0) + reach(1, 0), height: reach(0, -1) + reach(0, 1) };
    return { ...area, isSmall: Math.min(area.width, area.height) < enough, isThere: area.width > 0 };
  };

  /** What lies at the edge of its list shows all of its area only in the middle. */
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
