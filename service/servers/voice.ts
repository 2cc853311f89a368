import type { FastifyInstance } from 'fastify';

import { roles } from '../records/roles';
import { table, type State } from '../state';

/** What a clip says, and in whose voice. The sound is made from this whenever it is asked for. */
interface Clip {
  voice_id: string;
  said: string;
}

/** Clips that were paid for, under the name of their file. */
export const clips = table<Clip & { userId: string; roleId: string }>('clips');

/** As a stored path; `name` is that of a clip, or the id of a character for its greeting. */
export const clipPath = (name: string) => `voices/${name}.wav`;

const RATE = 16_000;
const SYLLABLE_S = 0.2;
/** A clip is never shorter or longer than so many of them. */
const SYLLABLES = { fewest: 10, most: 60 };

/** In hertz: how high each voice is, and the two resonances that make each vowel. */
const PITCHES: Record<string, number> = { deep: 110, warm: 165, soft: 208, bright: 262 };
const VOWELS: Record<string, [number, number]> = {
  a: [800, 1200],
  e: [500, 1900],
  i: [320, 2300],
  o: [500, 900],
  u: [350, 750],
};
const TUNE = [1, 9 / 8, 1, 5 / 4, 9 / 8, 1, 5 / 6];

/** One vowel for each syllable; anything else is a breath. */
function syllablesOf(said: string): string[] {
  const found = (said.toLowerCase().match(/[aeiou]+|[.,!?]+/g) ?? []).slice(0, SYLLABLES.most);
  return found
    .map((part) => part[0]!)
    .join('')
    .padEnd(SYLLABLES.fewest, 'aou')
    .split('');
}

/** In seconds. */
export const clipDuration = (said: string) => Math.round(syllablesOf(said).length * SYLLABLE_S);

/** The loudness of each overtone of a sung vowel; together they make 1. */
function overtones(pitch: number, resonances: number[]): number[] {
  const levels = Array.from(
    { length: 12 },
    (_, index) =>
      resonances.reduce((sum, peak) => sum + Math.exp(-(((pitch * (index + 1) - peak) / 160) ** 2)), 1.5) /
      (index + 1) ** 1.5,
  );
  const sum = levels.reduce((all, level) => all + level);
  return levels.map((level) => level / sum);
}

/** No speech model runs here: the character hums the vowels of its words, in their rhythm. */
function hum({ voice_id, said }: Clip): Int16Array {
  const syllables = syllablesOf(said);
  const length = RATE * SYLLABLE_S;
  const samples = new Int16Array(syllables.length * length);
  syllables.forEach((vowel, place) => {
    const resonances = VOWELS[vowel];
    if (!resonances) return;
    const pitch = (PITCHES[voice_id] ?? 180) * TUNE[(place + vowel.charCodeAt(0)) % TUNE.length]!;
    const levels = overtones(pitch, resonances);
    for (let at = 0; at < length; at++) {
      const turn = (2 * Math.PI * pitch * at) / RATE;
      const wave = levels.reduce((sum, level, index) => sum + level * Math.sin(turn * (index + 1)), 0);
      samples[place * length + at] = 16_000 * wave * Math.sin((Math.PI * at) / length);
    }
  });
  return samples;
}

/** One channel of 16 bits. */
function waveFile(samples: Int16Array): Buffer {
  const head = Buffer.from('RIFF....WAVEfmt ....................data....', 'latin1');
  head.writeUInt32LE(36 + samples.byteLength, 4);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([head, Buffer.from(samples.buffer)]);
}

function greetingOf(state: State, roleId: string): Clip | undefined {
  const role = roles(state).get(roleId);
  return role?.voice_id ? { voice_id: role.voice_id, said: role.first_message } : undefined;
}

export function serveVoices(app: FastifyInstance, state: State) {
  app.get<{ Params: { name: string } }>(`/files/${clipPath(':name')}`, ({ params: { name } }, reply) => {
    const clip = clips(state).get(name) ?? greetingOf(state, name);
    return clip ? reply.type('audio/wav').send(waveFile(hum(clip))) : reply.code(404).send();
  });
}
