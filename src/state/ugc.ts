/*
 * Holds a picked character, its form and the state of its popups in the store. The reducers all
 * come from `replace`, so an action swaps one field whole and leaves the others as they were.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RoleCard } from '@/core/api/role-records';

/**
 * The slice starts with this very object as its `formData`, so copy it before changing anything in
 * it.
 */
export const MOCK_FORM_DATA = {
  role_name: '',
  introduction: '',
  personality: '',
  scenario: '',
  first_message: '',
  role_avatar: '',
  tag: [] as string[],
  role_status: 'public',
  content_type: 'nsfw',
  personality_select: [] as string[],
  like: '',
  dislike: '',
  public_info: '',
  personality_public: false,
  back_story: '',
  gender: '',
  edit_status: 'edit',
};

const initialState = {
  /** The character that its owner picked. */
  ugc: null as RoleCard | null,
  formData: MOCK_FORM_DATA as Partial<typeof MOCK_FORM_DATA>,
  activeIndex: 0,
  visible: false,
  showPopup: false,
  popupTexts: [] as string[],
  showPersonalityPopup: false,
};

export type UgcState = typeof initialState;

/**
 * Nothing is merged inside the field: a `formData` payload of `{ like: 'tea' }` leaves a form with
 * that single key, so send the complete form each time.
 */
const replace =
  <Field extends keyof UgcState>(field: Field) =>
  (state: UgcState, { payload }: PayloadAction<UgcState[Field]>) => ({ ...state, [field]: payload });

/** No screen reads this: the character form loads its record from the service and keeps it itself. */
const slice = createSlice({
  name: 'ugc',
  initialState,
  reducers: {
    editUgc: replace('ugc'),
    updateUgcFormData: replace('formData'),
    updateVisible: replace('visible'),
    updateShowPopup: replace('showPopup'),
    updatePopupTexts: replace('popupTexts'),
    updateShowPersonalityPopup: replace('showPersonalityPopup'),
  },
});

export const {
  editUgc,
  updateUgcFormData,
  updateVisible,
  updateShowPopup,
  updatePopupTexts,
  updateShowPersonalityPopup,
} = slice.actions;
export const ugcReducer = slice.reducer;
