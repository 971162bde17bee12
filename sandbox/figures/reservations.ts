import type { State } from "../seed";
import type { Customer } from "../seed/customers";
import type { Product } from "../seed/products";
import type { Reservation } from "../seed/reservations";

export const productOf = ({ productId }: Reservation, { products }: State): Product => products.find(({ id }) => id === productId)!;

export const customerOf = ({ customerId }: Reservation, { customers }: State): Customer | undefined =>
  customers.find(({ id }) => id === customerId);
