/*
 * Holds the table's rows as one list, empty at first. `setEvents` replaces the list, so adding
 * rows means sending the old ones too.
 */
import { createAction } from '@reduxjs/toolkit';
import { createFieldReducer } from '../createFieldReducer';

export type EventRow = Record<string, string | number | null>;

interface EventsState {
  events: EventRow[];
}

const initialState: EventsState = { events: [] };

export const setEvents = createAction<EventRow[]>('SET_EVENTS');

/** The rows of the administrators' all-events table. */
export const events = createFieldReducer(initialState, { events: setEvents });
