/** The value that `EmotionsView` passes to `onSelected` for its delete key. */
export const DELETE_KEY = "/{del";
