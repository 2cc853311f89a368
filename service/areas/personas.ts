/*
 * Serves the calls that list, create, update, select and delete the personas a user plays, and
 * makes personas for samples and seeds. What the app sends is filtered by `written` and
 * `ownUpload` before it reaches a row, and a persona named by id has to belong to the caller. The
 * default is a flag on the persona itself, whereas a selection is stored as `persona_id` on one
 * conversation, so the two can differ.
 */
import {
  createPersonaApi,
  deletePersonaApi,
  getPersonaListApi,
  selectPersonaApi,
  updatePersonaApi,
} from '../../src/core/api/chat';
import type { PersonaForm } from '../../src/core/api/persona-records';
import type { Area, DoorCall } from '../area';
import { answer, type Received, type UserCall } from '../http/answer';
import { text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { addPersona, keepPersona, personas, personasOf } from '../records/personas';
import { ownUpload } from '../records/uploads';
import { ownConversation, personaIn } from '../rules/chat-history';
import { createOnce } from '../rules/create-once';
import { deleteOwn, ownRow } from '../rules/own-row';
import { userNamed } from '../testing/test-door';

/**
 * A save has to carry one of these exactly. The sample persona starts with an empty gender, so
 * saving it unchanged is refused until one is chosen.
 */
const GENDERS = ['Male', 'Female', 'Others'] as const;

const ownPersona = (call: UserCall, personaId: unknown) =>
  ownRow(call, personas(call.state), personaId) ?? refuse(400, 'There is no such persona.');

/** The app sends its whole row back: only these fields count. */
function written(body: Received<PersonaForm>) {
  // Trimming comes before the test, so a name of spaces counts as missing. Anything but a literal
  // `true` makes `is_default` false, also 1 or 'true'.
  return {
    persona_name: text(body.persona_name).trim() || refuse(400, 'A persona needs a name.'),
    persona_gender:
      GENDERS.find((one) => one === body.persona_gender) ?? refuse(400, 'A persona needs a gender.'),
    persona_prompt: text(body.persona_prompt, 4000),
    is_default: body.is_default === true,
  };
}

/** Whom users play. A conversation whose persona is gone falls back by itself, see `personaIn`. */
export const personaList: Area = {
  answers: [
    answer(getPersonaListApi, ({ convId }, call) => {
      // Without a `convId` nothing is looked up and `selected_persona_id` is null. With one, the
      // conversation has to be the caller's own.
      const own = personasOf(call.state, call.user.id);
      const selected = text(convId) ? personaIn(call, ownConversation(call, convId)) : undefined;
      return {
        personas: own.map(({ userId: _, created_at: __, ...persona }) => ({
          ...persona,
          persona_avatar_full: call.picture(persona.persona_avatar),
        })),
        default_persona_id: own.find(({ is_default }) => is_default)?.id ?? null,
        selected_persona_id: selected?.id ?? null,
      };
    }),

    answer(createPersonaApi, (body, call) => {
      // Built before any row is made, so a refused name, gender or picture leaves no half-finished
      // persona behind.
      const fields = {
        ...written(body),
        persona_avatar: ownUpload(call, 'persona_avatar', body.persona_avatar),
      };
      const persona = createOnce(call, personas(call.state), body, () =>
        addPersona(call.state, { ...fields, userId: call.user.id, created_at: call.now }),
      );
      // Lays the fields of this request over the row, so that it ends up with them even if
      // `createOnce` handed back a row that was there before.
      keepPersona(call.state, { ...persona, ...fields });
      return null;
    }),

    answer(updatePersonaApi, (body, call) => {
      const persona = ownPersona(call, body.personaId);
      const persona_avatar = ownUpload(call, 'persona_avatar', body.persona_avatar, persona.persona_avatar);
      // The order of the spreads matters: the stored row comes first, so its id, owner and
      // creation time survive, and the checked fields replace the old ones.
      keepPersona(call.state, { ...persona, ...written(body), persona_avatar });
      return null;
    }),

    answer(selectPersonaApi, ({ personaId, convId }, call) => {
      // Both lookups run before the assignment. If either refuses, the conversation keeps the
      // persona it had.
      ownConversation(call, convId).persona_id = ownPersona(call, personaId).id;
      return null;
    }),

    answer(deletePersonaApi, ({ personaId }, call) => deleteOwn(call, personas(call.state), personaId)),
  ],
  sample({ state, user }) {
    // The name is the first word of the user's: 'Ann Lee' plays as 'Ann'. `split` gives at least
    // one piece, so the `!` holds even for an empty name.
    addPersona(state, {
      userId: user.id,
      persona_name: user.user_name.split(' ')[0]!,
      persona_gender: '',
      persona_avatar: '',
      persona_prompt: user.user_intro,
      is_default: true,
      created_at: Date.parse(user.register_at),
    });
  },
  seeds: { personas: seedPersonas },
};

/** `count` of them, numbered from the second on. The first is the default unless `is_default` is false. */
function seedPersonas(...[body, service]: Parameters<DoorCall>) {
  const user = userNamed(body, service);
  const name = text(body.persona_name) || user.user_name;
  // With `count` 3 and the name 'Ann' this makes 'Ann', 'Ann 2' and 'Ann 3', a millisecond apart
  // so that their times differ. `is_default` stands after the spread of `written`, whose own value
  // would otherwise mark every persona alike.
  return Array.from({ length: whole(body.count, 1) }, (_, index) =>
    addPersona(service.state, {
      ...written({ persona_gender: 'Female', ...body, persona_name: index ? `${name} ${index + 1}` : name }),
      persona_avatar: '',
      is_default: index === 0 && body.is_default !== false,
      userId: user.id,
      created_at: service.clock.now() + index,
    }),
  );
}
