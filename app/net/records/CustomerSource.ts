export interface CustomerSource {
  id: number;
  name: string;
  /** The position in the source filter. */
  seq: number;
}
