/** The adviser on whose behalf a service acts. */
export interface AdviserRef {
  entId: number;
  /** The `id` of the signed-in user. */
  userId: number;
}
