/*
 * Each row runs the reducer once, on the initial state with the row's own refreshMandis, and
 * compares only that field afterwards. The %s of the title takes the row's name; the other fields
 * go unchecked.
 */
import * as actions from './actionTypes';
import { initialState, mandiReducer } from './reducer';

test.each([
  ['saved choice', false, actions.UPDATE_CROP_MANDIS(), true],
  [
    'request of another feature',
    false,
    actions.UPDATE_REFESH_MANDIS_FLAG({ refreshFlag: true }),
    true,
  ],
  ['list of all crops', true, actions.GET_MANDI_LIST({ mandiDetails: [] }), false],
  ['list of the home screen', true, actions.GET_HOME_MANDI_LIST({ homeMandiDetails: [] }), false],
  ['prices of one crop', true, actions.GET_MANDIS_BY_CROP({ mandisByCrop: null }), true],
])('whether prices are out of date after a %s', (_name, before, action, after) => {
  const state = mandiReducer({ ...initialState, refreshMandis: before }, action);
  expect(state.refreshMandis).toBe(after);
});
