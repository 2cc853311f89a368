import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The current character: fields of whatever record the screen that led here had at hand. */
export interface RoleInfo {
  id?: string;
  role_name?: string;
  role_avatar?: string;
  role_avatar_full?: string;
  role_status?: string;
  role_desc?: string;
  introduction?: string;
  back_story?: string;
  creator_id?: string;
  creator_name?: string;
  collect_status?: string;
  like_num?: number | string;
  chat_num?: number | string;
  [field: string]: unknown;
}

export interface RoleState {
  roleInfo: RoleInfo | null;
}

const slice = createSlice({
  name: 'role',
  initialState: { roleInfo: null } as RoleState,
  reducers: {
    /** Lays the fields over the current record. `switchCharacter` is for another character: it clears the rest. */
    updateRoleInfo(state, { payload }: PayloadAction<RoleInfo>) {
      state.roleInfo = { ...state.roleInfo, ...payload };
    },
    replaceRoleInfo(state, { payload }: PayloadAction<RoleInfo>) {
      state.roleInfo = payload;
    },
  },
});

export const { updateRoleInfo, replaceRoleInfo } = slice.actions;
export const roleReducer = slice.reducer;

export function restoreRole(kept: unknown): RoleState {
  const info = (kept as RoleState | null)?.roleInfo;
  return { roleInfo: info && typeof info === 'object' ? info : null };
}
