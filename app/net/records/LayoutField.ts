/** One field of a layout: which value of the product fills which slot of the card. */
export interface LayoutField {
  /** The slot: "title", "stress_one", "assist_one", "long_field" … */
  fieldCode: string;
  fieldKey: string;
  fieldName: string;
  /** The data object the field belongs to; goes back to the server with it. */
  objNo: string;
  hide?: boolean | number;
}
