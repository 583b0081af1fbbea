import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { type ActionStore, rootReducer } from '@/core/actions/rootReducer';
import type { GetHome } from './homeSagas';
import { rootSaga } from './rootSaga';

/** Builds the action store with its background workers running. */
export function createActionStore(getHome: GetHome): ActionStore {
  const workers = createSagaMiddleware();
  // No developer tools: the login form's password passes through this store.
  const store = configureStore({ reducer: rootReducer, middleware: () => new Tuple(workers), devTools: false });
  workers.run(rootSaga, getHome);
  return store;
}
