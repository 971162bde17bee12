/** The media type of a picture, with its bytes or its markup. */
export interface Picture {
  type: string;
  body: string | Buffer;
}

export interface Size {
  width: number;
  height: number;
}
