// The project's own lint rules: the direction of imports, and styles that mirror in right-to-left layout.
import path from 'node:path';

const SOURCE = path.resolve(import.meta.dirname, '../../src');
const LAYERS = ['shell', 'features', 'ui', 'navigation', 'editions', 'core', 'resources', 'platform'];

const DRAWING_EXPO_MODULES = ['expo-image', 'expo-linear-gradient', 'expo-font'];
const DEVICE_LIBRARIES =
  /^(expo($|-)|@react-native-|@kingstinct\/|lottie-|ably|stream-chat|react-native-(onesignal|fbsdk|health|background|webview|view-shot))/;
// These parts of React Native do nothing in the browser, or bypass the simulated phone.
const DEVICE_APIS = [
  'Alert',
  'AppState',
  'BackHandler',
  'I18nManager',
  'Linking',
  'NativeModules',
  'PermissionsAndroid',
  'Platform',
  'Share',
  'ToastAndroid',
];

function locate(file) {
  const [layer, area] = path.relative(SOURCE, file).split(path.sep);
  return { layer, area, depth: LAYERS.indexOf(layer) };
}

function problemWithImport(file, source) {
  const from = locate(file);
  if (/^@(devserver|test)\//.test(source)) return 'The app must not import the development server or test support.';
  if (!source.startsWith('@/') && !source.startsWith('.')) {
    const isDeviceLibrary = DEVICE_LIBRARIES.test(source) && !DRAWING_EXPO_MODULES.includes(source);
    return isDeviceLibrary && from.layer !== 'platform' ? `Only src/platform may import ${source}.` : undefined;
  }
  const to = locate(source.startsWith('@/') ? path.join(SOURCE, source.slice(2)) : path.resolve(file, '..', source));
  if (to.depth < from.depth) return `src/${from.layer} must not import src/${to.layer} at run time.`;
  if (from.layer === 'features' && to.layer === 'features' && to.area === 'home' && from.area !== 'home') {
    return 'Only the shell may import the home feature.';
  }
  if (to.area === 'simulator' && from.layer !== 'platform') return 'Only src/platform may know the simulated phone.';
  return undefined;
}

const isTypeOnly = (node) =>
  node.importKind === 'type' ||
  node.exportKind === 'type' ||
  (node.specifiers?.length > 0 && node.specifiers.every((specifier) => specifier.importKind === 'type'));

const layers = {
  create(context) {
    const file = context.filename;
    if (locate(file).depth < 0 || /\.test\.tsx?$/.test(file)) return {};

    const check = (node, source) => {
      const message = typeof source === 'string' && problemWithImport(file, source);
      if (message) context.report({ node, message });
    };
    const checkDeclaration = (node) => {
      if (node.source && !isTypeOnly(node)) check(node, node.source.value);
    };
    return {
      ImportDeclaration(node) {
        checkDeclaration(node);
        if (node.source.value !== 'react-native' || isTypeOnly(node) || locate(file).layer === 'platform') return;
        for (const specifier of node.specifiers.filter(({ imported }) => DEVICE_APIS.includes(imported?.name))) {
          context.report({ node: specifier, message: `Use src/platform in place of ${specifier.imported.name}.` });
        }
      },
      ExportNamedDeclaration: checkDeclaration,
      ExportAllDeclaration: checkDeclaration,
      ImportExpression: (node) => check(node, node.source.value),
      CallExpression(node) {
        if (node.callee.name === 'require') check(node, node.arguments[0]?.value);
      },
    };
  },
};

const logicalSides = {
  create: (context) => ({
    Property(node) {
      const name = node.key.name ?? '';
      if (!/^(margin|padding|border)(Top|Bottom)?(Left|Right)(Width|Color|Radius)?$/.test(name)) return;
      const logical = name.replace('Left', 'Start').replace('Right', 'End');
      context.report({ node: node.key, message: `Write ${logical}: browsers do not mirror ${name}.` });
    },
  }),
};

// Babel drops a class field that has no initial value, so MobX would never see it and nothing would redraw.
const initialisedFields = {
  create: (context) => ({
    PropertyDefinition(node) {
      const types = node.typeAnnotation?.typeAnnotation.types ?? [];
      const mayBeUnset = node.optional || node.definite || types.some(({ type }) => type === 'TSUndefinedKeyword');
      if (node.value || !mayBeUnset || !/make(Auto)?Observable/.test(context.sourceCode.text)) return;
      context.report({ node, message: 'Write "= undefined": a field without an initial value is not observable.' });
    },
  }),
};

export default {
  meta: { name: 'project' },
  rules: { layers, 'logical-sides': logicalSides, 'initialised-fields': initialisedFields },
};
