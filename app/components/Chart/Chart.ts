import { AnnularChart } from "./AnnularChart";
import { Axis } from "./Axis";
import { Bar } from "./Bar";
import { LineChart } from "./LineChart";
import { Pie } from "./Pie";
import { PieLabels } from "./PieLabels";

/** The charts of the statistics. `Pie/Pie` is a different component: a pie of percentages with one highlighted slice. */
export const Chart = { AnnularChart, Axis, LineChart, Pie, PieLabels, Bar };
