/*
 * Renders texts with their keywords and compares the resulting HTML, with highlighted spans
 * shortened to square brackets.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { KeywordText } from "./KeywordText";

it.each<[text: string, keyword: string | undefined, html: string]>([
  ["财商营里学财商", "财商", "[财商]营里学[财商]"],
  ["财财财", "财", "[财][财][财]"],
  ["ETF 与 etf", "ETF", "[ETF] 与 etf"],
  ["沙龙", "讲座", "沙龙"],
  ["沙龙", "", "沙龙"],
  ["a+b=(a+b)", "a+b", "[a+b]=([a+b])"],
])("highlights in %j the keyword %j", (text, keyword, shown) => {
  const { container } = render(<KeywordText text={text} keyword={keyword} color="red" />);
  // The optional semicolon in the pattern accepts both ways of writing out the style.
  expect(container.innerHTML.replace(/<span style="color: red;?">(.*?)<\/span>/g, "[$1]")).toBe(shown);
});
