import { notBuilt } from "../notBuilt";

export const ZVFlatList = notBuilt("ZVFlatList");
