/** A category of the enterprise's services: one tab of the service list. */
export interface ProductCategory {
  id: number;
  name: string;
  /** A path below the page description's `assets`. */
  icon?: string;
  /** A `productFirstProperty`. */
  firstProperty?: number;
  /** For the layout-configured family: the template that lays its products out. */
  property?: number | string;
  /** Two names joined by "/". */
  propertyName?: string;
  visible?: boolean | number;
}
