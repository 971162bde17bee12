/** How many numbers each path command takes. */
const arity = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7 };

/** The points that a path visits, and the tops of its arcs; the set's other curves stay close to these. */
function* points(path) {
  let [x, y, startX, startY] = [0, 0, 0, 0];
  for (const [, command, text] of path.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const kind = command.toLowerCase();
    if (kind === "z") [x, y] = [startX, startY];
    const numbers = (text.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    for (let at = 0; at < numbers.length; at += arity[kind]) {
      const given = numbers.slice(at, at + arity[kind]);
      const [fromX, fromY] = [x, y];
      const [originX, originY] = command === kind ? [x, y] : [0, 0];
      if (kind !== "v") x = originX + given.at(kind === "h" ? 0 : -2);
      if (kind !== "h") y = originY + given.at(-1);
      if (kind === "m" && at === 0) [startX, startY] = [x, y];
      if (kind === "a") yield topOfArc(given, fromX, fromY, x, y);
      yield [x, y];
    }
  }
}

function topOfArc([radius, , , isLong, isClockwise], fromX, fromY, x, y) {
  const [acrossX, acrossY] = [x - fromX, y - fromY];
  const chord = Math.hypot(acrossX, acrossY);
  const toCentre = Math.sqrt(Math.max(radius ** 2 - (chord / 2) ** 2, 0));
  const height = (radius + (isLong ? toCentre : -toCentre)) * (isClockwise ? 1 : -1);
  return [(fromX + x) / 2 + (acrossY / chord) * height, (fromY + y) / 2 - (acrossX / chord) * height];
}

/** The smallest square of at least `side` that holds a drawing, as near to the middle of the grid as it can lie. */
export function frameOf(markup, grid, side) {
  const places = [...markup.matchAll(/ d="([^"]+)/g)].flatMap(([, path]) => [...points(path)]);
  const reaches = [0, 1].map((axis) => {
    const values = places.map((place) => Math.round(place[axis]));
    return [Math.min(...values), Math.max(...values)];
  });
  const needed = Math.max(side, ...reaches.map(([from, to]) => to - from));
  const corner = reaches.map(([from, to]) => Math.max(to - needed, Math.min(from, (grid - needed) / 2)));
  return [...corner, needed, needed].join(" ");
}
