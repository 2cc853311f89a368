/*
 * Plays clips on a fake player that follows orders and reports whatever status a test gives it.
 * The module under test keeps its player between clips, and so between these tests too: a later
 * test may begin with the player of an earlier one.
 */
import { playAudio, stopAudio } from './audio';

type Status = { playbackState?: string; playing?: boolean; didJustFinish?: boolean; error?: string };

/** Like the library's own, it takes no order once it is released. */
class MockPlayer {
  static made: MockPlayer[] = [];
  currentStatus: Status = {};
  isReleased = false;
  private listeners = new Set<(status: Status) => void>();
  /**
   * Makes a method that merges the given status into the current one, or throws after release.
   * `replace` thus leaves the player "buffering", as with a clip that has yet to load.
   */
  private order = (status: Status) => () => {
    if (this.isReleased) throw new Error('released');
    Object.assign(this.currentStatus, status);
  };
  replace = this.order({ playbackState: 'buffering', playing: false });
  play = this.order({});
  pause = this.order({ playing: false });
  remove = this.order({});
  release = () => (this.isReleased = true);
  addListener(_name: string, listener: (status: Status) => void) {
    this.listeners.add(listener);
    return { remove: () => this.listeners.delete(listener) };
  }
  /**
   * Sends an event without touching currentStatus, as a late event from an earlier clip would;
   * `become` changes both.
   */
  tell = (status: Status) => this.listeners.forEach((listener) => listener(status));
  become = (status: Status) => this.tell((this.currentStatus = status));
}

jest.mock('./log');
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => MockPlayer.made[MockPlayer.made.push(new MockPlayer()) - 1],
}));

function play() {
  // Stops the audio from within the callback, so ending a clip has to cope with being called back
  // into.
  const onEnd = jest.fn(stopAudio);
  playAudio('https://example.com/clip.wav', onEnd);
  return { onEnd, player: MockPlayer.made.at(-1)! };
}

test('clips share a player, and the pause of one does not end the next', () => {
  const first = play();
  const { onEnd, player } = play();
  expect(player).toBe(first.player);
  // The event says paused, but the player itself still says "buffering" after `replace`, so this
  // does not count as an interruption.
  player.tell({ playbackState: 'ready', playing: false });
  player.become({ playbackState: 'ready', playing: true });
  expect(onEnd).not.toHaveBeenCalled();

  player.become({ playbackState: 'ended', didJustFinish: true });
  expect(onEnd.mock.calls).toEqual([[false]]);
  expect(first.onEnd).not.toHaveBeenCalled();
});

test.each<[string, Status, boolean]>([
  ['the system pauses', { playbackState: 'ready', playing: false }, false],
  ['cannot be read', { playbackState: 'idle', error: 'Source error' }, true],
])('a clip that %s ends for good, and the next one plays', (_, status, hasFailed) => {
  const { onEnd, player } = play();
  player.become(status);
  expect(onEnd.mock.calls).toEqual([[hasFailed]]);
  expect(player.isReleased).toBe(true);
  // Reusing the released player would throw in `replace`, and playAudio would report that through
  // onEnd as a failure.
  expect(play().onEnd).not.toHaveBeenCalled();
});
