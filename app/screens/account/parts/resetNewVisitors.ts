import { DateX, global, storage } from "@/common";

/** The count of the day's new visitors begins anew with every adviser. */
export const resetNewVisitors = () =>
  storage.save(global.STORAGE_GLOBAL_TODAYNEW_ADD, { date: new DateX().format("YYYY-MM-DD"), newAdds: 0 });
