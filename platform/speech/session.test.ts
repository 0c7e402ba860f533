/*
 * Drives a speech session with a hand-made engine. `setUp` keeps the events that `connect`
 * receives, so a test can speak as the recogniser would.
 */
import { createSpeech, type EngineEvents } from './session';

function setUp() {
  let events!: EngineEvents;
  const abort = jest.fn();
  const speech = createSpeech({
    isAvailable: () => true,
    connect: (given) => (events = given),
    start: () => undefined,
    stop: () => undefined,
    abort,
  });
  // `events` is set by the first `start`, so `hear` throws when called before it.
  return { speech, abort, hear: (phrase: string) => events.heard([phrase]) };
}

test('a screen that leaves late does not silence the one that took over', async () => {
  const { speech, abort, hear } = setUp();
  const first = jest.fn();
  const second = jest.fn();
  const releaseFirst = speech.setHandlers({ onSpeechResults: first });
  await speech.start('te');
  speech.setHandlers({ onSpeechResults: second });
  // The owner is the second screen by now, so this release neither detaches it nor aborts.
  releaseFirst();
  hear('వరి');
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledWith(['వరి']);
  expect(abort).not.toHaveBeenCalled();
});

test('nothing arrives after a cancel, and listening can begin again', async () => {
  const { speech, hear } = setUp();
  const results = jest.fn();
  speech.setHandlers({ onSpeechResults: results });
  await speech.start('en-us');
  await speech.cancel();
  // `active` is false here: the phrase is dropped, not kept for the next start.
  hear('late');
  await speech.start('en-us');
  hear('paddy');
  expect(results.mock.calls).toEqual([[['paddy']]]);
});
