/** Identifies the signed-in adviser in the calls for affairs products, such as tours. */
export interface AdviserRef {
  entId: number;
  /** The `id` of the signed-in user. */
  userId: number;
}
