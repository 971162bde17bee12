/*
 * Renders records among texts, elements and numbers, and compares the whole text.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";

it("shows a dash for a record in place of a text, and everything else unchanged", () => {
  // The cast lets a record through where TypeScript expects a text.
  const name = { code: 1 } as unknown as string;
  const { container } = render(
    <ul>
      <li>{name}</li>
      <li>{`客户(${name})`}</li>
      <>
        {name}
        {"元起"}
      </>
      <li>
        姓名：{name}，{["王", "李"]}
        <b>!</b>
        {0}
      </li>
    </ul>,
  );
  // Within the template string only the record's part becomes a dash.
  expect(container.textContent).toBe("-客户(-)-元起姓名：-，王李!0");
});
