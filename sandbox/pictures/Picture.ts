/** A picture as it goes out: its media type and its bytes or markup. */
export interface Picture {
  type: string;
  body: string | Buffer;
}

export interface Size {
  width: number;
  height: number;
}
