/*
 * Shows the relationship graph with replies that are made in the page. Replies with people bring
 * twenty new ones and store their time in `measured`, from which openNodes computes how long the
 * graph took to draw them. The functions of `api` are replaced before the graph is rendered, so
 * that its first calls already get these replies.
 */
import { createRoot } from "react-dom/client";
import { api } from "@/common";
import { applyTheme } from "@/common/applyTheme";
import type { User } from "@/common/User";
import type { GraphInvestor } from "@/net/records/GraphInvestor";
import { RelationGraphView } from "@/screens/growth/RelationGraph/graph/RelationGraphView";
import "@/navigation/frame.css";
import "@/components/antdTheme";

let people = 0;
/**
 * Counts on across replies, so that no id repeats: the first reply has visitor-1 to visitor-20,
 * the next one starts at visitor-21.
 */
const somebody = (): GraphInvestor => ({ nodeId: `visitor-${++people}`, touchNum: 20 });

/** The benchmark reads this variable in the page. */
const measured = { replied: 0 };

/** Returns twenty new people for each opened person. */
async function twentyPeople(): Promise<GraphInvestor[]> {
  const answer = Array.from({ length: 20 }, somebody);
  // Taken after the people have been created, so that this work isn't measured as drawing.
  measured.replied = performance.now();
  return answer;
}

Object.assign(window, { measured });
Object.assign(api, {
  getHighValueDayCount: async () => ({ success: true, param: { 1: 20, 7: 60, 30: 80, 90: 80, 180: 80, [-1]: 100 } }),
  getHighValueDay: async () => ({ success: true, param: { content: await twentyPeople() } }),
  getMarketingExpandSubGraphZvkg: async () => ({ success: true, param: await twentyPeople() }),
});
applyTheme();
createRoot(document.getElementById("app")!).render(<RelationGraphView user={{ outId: "adviser" } as User} toHeadline={() => {}} />);
