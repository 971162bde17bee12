/** An element or a text. */
export type CopiedNode = { type: string; props: object; children: CopiedNode[] } | string | null;

export interface CopiedPage {
  styles: string;
  elements: CopiedNode;
}

/** Runs in the page. Stores what the page shows, so that the bare page can draw the same with React alone. */
export function copyPage(): void {
  const copy = (node: Node): CopiedNode => {
    if (!(node instanceof Element)) return node.nodeValue;
    if (node.matches("[data-covered]")) return null;
    // React expects `true` for attributes such as `hidden`, which have no value.
    const valueOf = ({ name, value }: Attr) => Reflect.get(node, name) === true || value;
    const props: Record<string, unknown> = Object.fromEntries(
      [...node.attributes].map((attribute) => [attribute.name, valueOf(attribute)]),
    );
    const { style } = node as HTMLElement;
    if ("style" in props) props.style = Object.fromEntries([...style].map((name) => [name, style.getPropertyValue(name)]));
    return { type: node.localName, props, children: [...node.childNodes].map(copy) };
  };
  const isUsed = (rule: CSSRule) => !(rule instanceof CSSStyleRule) || document.querySelector(rule.selectorText);
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules].filter(isUsed));
  const styles = `:root { ${document.documentElement.style.cssText} } ${rules.map(({ cssText }) => cssText).join("")}`;
  localStorage.setItem("copiedPage", JSON.stringify({ styles, elements: copy(document.getElementById("app")!.firstElementChild!) }));
}
