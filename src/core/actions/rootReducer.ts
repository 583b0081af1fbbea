/*
 * Joins the slice reducers into one state object whose keys are the slice names that
 * `useActionState` reads by. Each action passes through every slice, so one dispatch can change
 * several: `setBusinessId` reaches `couponTypes` and `businessInfo`, `setIsSending` reaches
 * `adminMessages` and `login`. Slices that don't match keep their object.
 */
import { combineReducers, type Store } from '@reduxjs/toolkit';
import { adminMessages } from './slices/adminMessages';
import { auth } from './slices/auth';
import { balance } from './slices/balance';
import { bottomNav } from './slices/bottomNav';
import { businessInfo } from './slices/businessInfo';
import { couponTypes } from './slices/couponTypes';
import { donations } from './slices/donations';
import { events } from './slices/events';
import { groups } from './slices/groups';
import { home } from './slices/home';
import { login } from './slices/login';
import { mandatoryversion } from './slices/mandatoryversion';
import { network } from './slices/network';
import { personalDetail } from './slices/personalDetail';
import { privacy } from './slices/privacy';
import { segment } from './slices/segment';
import { trainerDetail } from './slices/trainerDetail';

/** The reducer of the action store, which holds what the background workers and a few screens share. */
export const rootReducer = combineReducers({
  couponTypes,
  auth,
  home,
  mandatoryversion,
  balance,
  businessInfo,
  network,
  privacy,
  adminMessages,
  donations,
  bottomNav,
  personalDetail,
  trainerDetail,
  segment,
  events,
  groups,
  login,
});

/**
 * Derived from the reducer map, so a slice added there appears in this type too.
 */
export type ActionState = ReturnType<typeof rootReducer>;
export type ActionStore = Store<ActionState>;
