import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import { loadNews } from "./loadNews";

const news = [{ id: "U1", type: "OVERVIEW" }];
const read = vi.fn<typeof api.getRaw>();
const ask = vi.fn<typeof api.getHeadlineJsonByApi>();

beforeEach(() => {
  vi.spyOn(api, "getRaw").mockImplementation(read.mockReset());
  vi.spyOn(api, "getHeadlineJsonByApi").mockImplementation(ask.mockReset());
});

const load = (json: string | undefined = "https://pages.example/1.json") => loadNews({ id: 1, json });

it("takes the first list that comes", async () => {
  read.mockResolvedValueOnce({ success: false, msg: "Failed to fetch" });
  read.mockResolvedValueOnce(new Response("<h1>503</h1>"));
  read.mockResolvedValueOnce(Response.json([null, ...news]));
  expect(await load()).toMatchObject({ success: true, data: news });
  expect(ask).not.toHaveBeenCalled();
});

it("asks the server after three tries, and at once where the paper names no page of the web", async () => {
  read.mockImplementation(async () => Response.json({ msg: "busy" }));
  ask.mockResolvedValue({ success: true, param: news });
  expect(await load()).toMatchObject({ success: true, data: news });
  expect(read).toHaveBeenCalledTimes(3);
  for (const address of ["", "javascript:alert(1)"]) expect(await load(address)).toMatchObject({ success: true });
  expect(read).toHaveBeenCalledTimes(3);

  ask.mockResolvedValue({ success: true });
  expect(await load()).toMatchObject({ success: false, msg: "获取早报数据失败" });
});
