import { createContext, use, useSyncExternalStore } from 'react';

import type { LoadedRole, RoleDefinition } from '@/core/api/role';
import { EMPTY_ROLE, MOST } from '@/core/role-definition';

import { imagesOf, isUploading, pictureFields, type RoleAvatarItem } from './images';

export interface FormState {
  /** Its picture fields are not kept up: `images` holds the pictures. */
  role: RoleDefinition;
  images: readonly RoleAvatarItem[];
  /** The next tag, as far as it is typed. */
  tagInput: string;
}

const withTagAdded = ({ role: { tag }, tagInput }: FormState) =>
  tagInput.trim() && tag.length < MOST.tags ? [...tag, tagInput.trim()] : tag;

/** The form as it is checked, previewed and sent. A tag counts even if it was not confirmed. */
export const definitionOf = (state: FormState): RoleDefinition => ({
  ...state.role,
  ...pictureFields(state.images),
  tag: [...new Set(withTagAdded(state))],
});

export const selectIsUploading = ({ images }: FormState) => images.some(isUploading);

function stateOf(loaded: LoadedRole): FormState {
  const sent = Object.entries(loaded).filter(([key, value]) => value !== null && key in EMPTY_ROLE);
  const role: RoleDefinition = { ...EMPTY_ROLE, ...Object.fromEntries(sent) };
  return { role, images: imagesOf(role), tagInput: '' };
}

/**
 * The state of one open form, kept outside React: each field subscribes to its own value, so a keystroke redraws
 * that field alone, and a button always reads the latest text.
 */
export function createFormStore() {
  let state = stateOf({});
  let opened = state;
  const listeners = new Set<() => void>();
  const set = (fields: Partial<FormState>) => {
    state = { ...state, ...fields };
    listeners.forEach((listener) => listener());
  };
  const change = (fields: Partial<RoleDefinition>) => set({ role: { ...state.role, ...fields } });
  return {
    get: () => state,
    set,
    change,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    open(loaded: LoadedRole) {
      opened = stateOf(loaded);
      set(opened);
    },
    changeImages: (next: (images: FormState['images']) => FormState['images']) =>
      set({ images: next(state.images) }),
    addTag: () => set({ role: { ...state.role, tag: withTagAdded(state) }, tagInput: '' }),
    hasChanged: () =>
      selectIsUploading(state) ||
      JSON.stringify(definitionOf(state)) !== JSON.stringify(definitionOf(opened)),
  };
}

export type FormStore = ReturnType<typeof createFormStore>;

export const FormContext = createContext<FormStore | null>(null);

export const useFormStore = () => use(FormContext)!;

/** As with the app's store, `select` must not build a new object at each call. */
export function useForm<Value>(select: (state: FormState) => Value): Value {
  const form = useFormStore();
  return useSyncExternalStore(form.subscribe, () => select(form.get()));
}

export function useField<Key extends keyof RoleDefinition>(key: Key) {
  const form = useFormStore();
  const value = useForm(({ role }) => role[key]);
  return [value, (next: RoleDefinition[Key]) => form.change({ [key]: next })] as const;
}
