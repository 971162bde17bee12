/** A picture. `type` is its media type, `body` its bytes or its SVG markup. */
export interface Picture {
  type: string;
  body: string | Buffer;
}

export interface Size {
  width: number;
  height: number;
}
