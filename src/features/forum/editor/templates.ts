import { getForumTemplateApi } from '@/core/api/forum';
import { updateTemplateList } from '@/state/forum';
import { store } from '@/state/store';

/** The template id of a theme of one's own. */
export const CUSTOM_THEME = '0';

/** Loads the templates anew and gives them; after a failure, those of the last time. */
export async function getForumTemplate() {
  const { code, data } = await getForumTemplateApi();
  if (code === 0) store.dispatch(updateTemplateList(data?.items ?? []));
  return store.getState().forum.templateList;
}

export async function templateNamed(templateId = CUSTOM_THEME) {
  if (templateId === CUSTOM_THEME) return undefined;
  const { templateList } = store.getState().forum;
  const templates = templateList.length ? templateList : await getForumTemplate();
  return templates.find(({ id }) => String(id) === templateId);
}
