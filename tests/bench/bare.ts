import { createElement, type ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import type { CopiedPage, CopiedNode } from "./copyPage";

function toReact(node: CopiedNode): ReactNode {
  if (typeof node !== "object" || !node) return node;
  return createElement(node.type, node.props, ...node.children.map(toReact));
}

/** Draws the same elements as a page of the app, with React alone. */
const { styles, elements } = JSON.parse(localStorage.getItem("copiedPage")!) as CopiedPage;
document.head.append(Object.assign(document.createElement("style"), { textContent: styles }));
const root = createRoot(document.getElementById("app")!);
root.render(toReact(elements));

const painted = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));

/** Draws the elements again. Returns the time until they have been painted, in milliseconds. */
async function drawAgain(): Promise<number> {
  root.render(null);
  await painted();
  const start = performance.now();
  flushSync(() => root.render(toReact(elements)));
  await painted();
  return performance.now() - start;
}

Object.assign(window, { drawAgain });
