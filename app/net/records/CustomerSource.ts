export interface CustomerSource {
  id: number;
  name: string;
  /** Its place in the source filter. */
  seq: number;
}
