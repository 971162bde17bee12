import { beforeEach, expect, it, vi } from "vitest";

beforeEach(() => {
  vi.resetModules();
  document.head.innerHTML = "";
});

it.each([
  ["{}", "#007aff", "#2179FF0c"],
  ['{ "theme": { "primary": "#123456", "tintBackground": "#12345610", "apply": false } }', "#123456", "#12345610"],
  ['{ "theme": null }', "#FF5900", "#FFF3ED"],
])("takes its brand colours from the settings %s", async (settings, primary, tint) => {
  document.head.innerHTML = `<script type="application/json" id="build-config">${settings}</script>`;
  const { theme } = await import("./theme");
  expect([theme.color.primary, theme.color.main, theme.color.tintBackground]).toEqual([primary, primary, tint]);
});

it("passes colours and sizes to the style sheets", async () => {
  const { applyTheme } = await import("./applyTheme");
  const root = document.createElement("div");
  applyTheme(root);
  const values = ["--color-primary", "--color-sub-title", "--color-form-border", "--font-size-main"].map((name) =>
    root.style.getPropertyValue(name),
  );
  expect(values).toEqual(["#007aff", "#969696", "#efefef", "15px"]);
});
