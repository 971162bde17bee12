import { AnnularChart } from "./AnnularChart";
import { Axis } from "./Axis";
import { Bar } from "./Bar";
import { LineChart } from "./LineChart";
import { Pie } from "./Pie";
import { PieLabels } from "./PieLabels";

/** The charts of the statistics. The pie of percentages, of which one slice stands out, is `Pie/Pie`. */
export const Chart = { AnnularChart, Axis, LineChart, Pie, PieLabels, Bar };
