/*
 * Shows a single list of the 10,000 shared rows in the full height, for scrollList to scroll
 * through.
 */
import { createRoot } from "react-dom/client";
import { applyTheme } from "@/common/applyTheme";
import { FlatList } from "@/components/FlatList/FlatList";
import "@/navigation/frame.css";
import "@/components/antdTheme";
import { drawRow, getRows } from "./rows";

applyTheme();
createRoot(document.getElementById("app")!).render(<FlatList api={getRows} style={{ height: "100%" }} renderItem={drawRow} />);
