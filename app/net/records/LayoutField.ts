/** One field of a layout. It assigns a value of the product to a slot of the card. */
export interface LayoutField {
  /** The slot: "title", "stress_one", "assist_one", "long_field" … */
  fieldCode: string;
  fieldKey: string;
  fieldName: string;
  /** The data object that the field belongs to. It is sent back to the server with the field. */
  objNo: string;
  hide?: boolean | number;
}
