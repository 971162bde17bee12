type Channels = [red: number, green: number, blue: number];

/** Parses "#fff", "#ffffff" and "#ffffff0c". The opacity is ignored. */
function channelsOf(color: string): Channels {
  const pairs = color.length === 4 ? color.replace(/[\da-f]/gi, "$&$&") : color;
  return [1, 3, 5].map((start) => Number.parseInt(pairs.slice(start, start + 2), 16)) as Channels;
}

const hex = (channel: number) => channel.toString(16).padStart(2, "0");

/** Returns `count` colours from `start` to `end`, both included. With a `gamma` of 2.2 they are mixed in linear light. */
export function gradientColors(start: string, end: string, count: number, gamma = 1): string[] {
  const exponent = gamma || 1;
  const toLight = (channel: number) => (channel / 255) ** exponent;
  const from = channelsOf(start).map(toLight);
  const to = channelsOf(end).map(toLight);

  return Array.from({ length: count }, (_, step) => {
    const part = count > 1 ? step / (count - 1) : 0;
    const mixed = from.map((light, channel) => light * (1 - part) + (to[channel] ?? 0) * part);
    return `#${mixed.map((light) => hex(Math.round(255 * light ** (1 / exponent)))).join("")}`;
  });
}
