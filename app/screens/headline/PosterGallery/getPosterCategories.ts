import { api } from "@/net/api";

/** All of them: no enterprise has a hundred. */
export const getPosterCategories = () => api.listPosterCategory({ status: "INITIALIZED", pageSize: 100 });
