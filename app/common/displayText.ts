export { autoYMDhm, convertDate, dayText, isThisYear, isToday, localAndChinaDay, pattern } from "./displayText/dates";
export { autoConvertTime, formatTime, toHHMMSS, toMMSS } from "./displayText/durations";
export { slicePerSize } from "./displayText/lists";
export { extension, shortened, toCamel, toNameUnderLine } from "./displayText/names";
export { bytesToSize, formatCurrency, twoDigits } from "./displayText/numbers";
export { StringFormat } from "./displayText/StringFormat";
