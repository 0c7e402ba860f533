/*
 * Folds a removal, a choice and a saved record into one crop choice and checks which crops are
 * left.
 */
import { changeCropChoice, startCropChoice } from './cropChoice';
import type { Crop } from './types';

const crop = (id: string, sowingDate = ''): Crop => ({ id, cropName: id, sowingDate }) as Crop;

test('a record that is read again renews its crops and keeps the choice', () => {
  const start = startCropChoice([crop('rice', 'May'), crop('okra')]);
  const changed = [
    { type: 'removed' as const, cropId: 'okra' },
    { type: 'chosen' as const, crop: crop('chilli') },
    { type: 'saved' as const, crops: [crop('rice', 'June'), crop('okra', 'June')] },
  ].reduce(changeCropChoice, start);
  // Rice takes June from the record, okra stays removed although the record has it, and chilli
  // stays although the record lacks it.
  expect(changed.crops).toEqual([crop('rice', 'June'), crop('chilli')]);

  const other = changeCropChoice(changed, { type: 'saved', crops: [crop('maize')] });
  expect(other.crops).toEqual([crop('maize')]);
});
