/** Identifies the signed-in adviser in the calls for affairs services. */
export interface AdviserRef {
  entId: number;
  /** The `id` of the signed-in user. */
  userId: number;
}
