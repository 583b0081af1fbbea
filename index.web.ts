/*
 * Boots the simulated phone, then registers either the app or the gallery, depending on the page's
 * address.
 */
import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { bootPhone } from '@/platform/simulator/boot';
import { App } from '@/shell/App';
import { Gallery } from './gallery/Gallery';

bootPhone();

/**
 * Null only when the parameter is absent, so a bare `?gallery=` still opens the gallery.
 */
const page = new URLSearchParams(location.search).get('gallery');
registerRootComponent(page === null ? App : () => createElement(Gallery, { page }));
