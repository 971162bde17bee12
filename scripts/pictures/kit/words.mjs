/** A text in the phone's own font, for whole sentences. `lettering` would draw too many shapes for them. */
export const words = (text, x, y, size, colour, more = "") =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" font-family="PingFang SC,Noto Sans CJK SC,Microsoft YaHei,sans-serif"${more && ` ${more}`}>${text}</text>`;

export const middle = `text-anchor="middle"`;
