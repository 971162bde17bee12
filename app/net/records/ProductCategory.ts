/** A category of the enterprise's services, shown as a tab of the service list. */
export interface ProductCategory {
  id: number;
  name: string;
  /** The picture's path, which is appended to `assets` of the page configuration. */
  icon?: string;
  /** A value of `productFirstProperty`. */
  firstProperty?: number;
  /** For the layout-configured family: the template for its products. */
  property?: number | string;
  /** The names of `firstProperty` and `property`, joined by "/". */
  propertyName?: string;
  visible?: boolean | number;
}
