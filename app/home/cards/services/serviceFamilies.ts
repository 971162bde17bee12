import { insurance } from "./insurance";
import { investment } from "./investment";
import type { ServiceFamily } from "./ServiceFamily";
import type { ServiceType } from "./ServiceItem";
import { transaction } from "./transaction";

export const serviceFamilies: Readonly<Record<ServiceType, ServiceFamily>> = {
  INVEST_SERVICE: investment,
  INS_SERVICE: insurance,
  TRANSACTION_SERVICE: transaction,
};
