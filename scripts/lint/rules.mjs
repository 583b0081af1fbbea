// The project's own lint rules: the direction of imports, styles that mirror, and what the phones' engine lacks.
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

const SOURCE = path.resolve(import.meta.dirname, '../../src');
/**
 * From top to bottom: a file may import from its own layer or from one further right. The position
 * in this list is the `depth` that `locate` returns.
 */
const LAYERS = ['shell', 'features', 'ui', 'navigation', 'editions', 'core', 'resources', 'platform'];

// A feature uses only the rows below its own.
const FEATURE_LADDER = [
  ['home'],
  ['messaging', 'trainings'],
  ['competitions', 'content', 'payments', 'profile', 'races'],
  ['coupons'],
  ['health', 'signup'],
  ['auctions', 'groups', 'login'],
  ['help'],
  ['onboarding', 'steps', 'watches'],
];
/**
 * A larger number is a lower row, and -1 means that the feature has no place on the ladder.
 */
const rungOf = (feature) => FEATURE_LADDER.findIndex((row) => row.includes(feature));

/**
 * The pattern below matches these by their `expo-` prefix, so `problemWithImport` has to except
 * them by name.
 */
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

/**
 * `src/features/home/a.ts` gives layer `features`, area `home` and depth 1. A file outside the
 * layers gets depth -1.
 */
function locate(file) {
  const [layer, area] = path.relative(SOURCE, file).split(path.sep);
  return { layer, area, depth: LAYERS.indexOf(layer) };
}

const isInApp = (file) => locate(file).depth >= 0 && !/\.test\.tsx?$/.test(file);

/**
 * Returns the message for the first rule that an import breaks, or undefined. Packages are settled
 * first, since only `@/` and relative paths can be placed in a layer.
 */
function problemWithImport(file, source) {
  const from = locate(file);
  if (/^@(devserver|test)\//.test(source)) return 'The app must not import the development server or test support.';
  if (!source.startsWith('@/') && !source.startsWith('.')) {
    const isDeviceLibrary = DEVICE_LIBRARIES.test(source) && !DRAWING_EXPO_MODULES.includes(source);
    return isDeviceLibrary && from.layer !== 'platform' ? `Only src/platform may import ${source}.` : undefined;
  }
  const to = locate(source.startsWith('@/') ? path.join(SOURCE, source.slice(2)) : path.resolve(file, '..', source));
  // `ui` (2) may not import `features` (1). A target outside the layers has depth -1, so it is
  // refused as well.
  if (to.depth < from.depth) return `src/${from.layer} must not import src/${to.layer} at run time.`;
  if (from.layer === 'features' && to.layer === 'features' && to.area !== from.area) {
    // Without this check a feature missing from the ladder would be compared as -1 and get a
    // misleading message.
    const newcomer = [from.area, to.area].find((feature) => rungOf(feature) < 0);
    if (newcomer) return `Give ${newcomer} its place on the ladder of features, in scripts/lint/rules.mjs.`;
    // Equal rungs are refused too: `trainings` may use `races`, but not `messaging` beside it.
    if (rungOf(to.area) <= rungOf(from.area)) return `${from.area} must not use ${to.area}, which is not below it.`;
  }
  // `platform` is the lowest layer, so the depth check alone would let every layer reach the
  // simulator.
  if (to.area === 'simulator' && from.layer !== 'platform') return 'Only src/platform may know the simulated phone.';
  return undefined;
}

/**
 * Type imports vanish before run time, so they may point anywhere. The length check matters for
 * `import './a'`: `every` is true for an empty list, yet that import does run.
 */
const isTypeOnly = (node) =>
  node.importKind === 'type' ||
  node.exportKind === 'type' ||
  (node.specifiers?.length > 0 && node.specifiers.every((specifier) => specifier.importKind === 'type'));

const layers = {
  create(context) {
    const file = context.filename;
    if (!isInApp(file)) return {};

    const check = (node, source) => {
      // A path that is computed at run time is no string literal and is passed over.
      const message = typeof source === 'string' && problemWithImport(file, source);
      if (message) context.report({ node, message });
    };
    const checkDeclaration = (node) => {
      // `export const a = 1` reaches this too, but has no source.
      if (node.source && !isTypeOnly(node)) check(node, node.source.value);
    };
    return {
      ImportDeclaration(node) {
        checkDeclaration(node);
        if (node.source.value !== 'react-native' || isTypeOnly(node) || locate(file).layer === 'platform') return;
        // Default and namespace imports have no `imported` name, hence the `?.`.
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

/** The features' stores in the root store, each with its feature: `storeHome` is of `home`. */
function readRootStore() {
  const file = path.join(SOURCE, 'shell/RootStore.ts');
  const source = existsSync(file) ? readFileSync(file, 'utf8') : '';
  const imports = source.matchAll(/import (?:type )?\{ (\w+) \} from '@\/features\/(\w+)\//g);
  const features = new Map([...imports].map(([, store, feature]) => [store, feature]));
  const fields = source.matchAll(/(\w+)(?:: \w+ =|:| =) (?:\(\) => )?(?:new |optional<)(\w+)/g);
  return new Map([...fields].map(([, field, store]) => [field, features.get(store)]));
}
/**
 * Read once when the rules load, so a lint process that keeps running does not notice later
 * changes to the root store.
 */
const storeFeatures = readRootStore();

const rootStores = {
  create(context) {
    const { layer, area } = locate(context.filename);
    if (layer !== 'features' || !isInApp(context.filename)) return {};
    return {
      // Goes by the name alone, wherever it stands: any identifier spelled like a root store's
      // field counts as a use of it.
      Identifier(node) {
        const feature = storeFeatures.get(node.name);
        if (!feature || feature === area || rungOf(feature) > rungOf(area)) return;
        const better = feature === 'home' ? 'Use what core/sharedHome offers. ' : '';
        context.report({
          node,
          message: `${better}${area} must not use ${node.name} of ${feature}, which is not below it.`,
        });
      },
    };
  },
};

const LOGICAL = { left: 'start', right: 'end' };
/**
 * Climbs from the property through its object and the braces to the JSX attribute. `hitSlop` takes
 * only physical sides, so `left` and `right` must stay there.
 */
const isTouchArea = (node) => node.parent.parent.parent?.name?.name === 'hitSlop';

const logicalSides = {
  create(context) {
    const isTest = /\.test\.tsx?$/.test(context.filename) || !LAYERS.includes(locate(context.filename).layer);
    const refuse = (node, name, logical) =>
      context.report({ node, message: `Write ${logical}: browsers do not mirror ${name}.` });
    return {
      Property(node) {
        const name = node.key.name ?? '';
        // Checked in tests as well, unlike the bare sides below. `borderTopLeftRadius` becomes
        // `borderTopStartRadius`.
        if (/^(margin|padding|border)(Top|Bottom)?(Left|Right)(Width|Color|Radius)?$/.test(name)) {
          refuse(node.key, name, name.replace('Left', 'Start').replace('Right', 'End'));
        }
        // Skips destructuring, where `{ left }` only reads a value and styles nothing.
        if (isTest || node.parent.type !== 'ObjectExpression') return;
        // A JSX value means that `left` is a slot for an element, not a distance.
        if (LOGICAL[name] && !node.value.type.startsWith('JSX') && !isTouchArea(node)) {
          refuse(node.key, name, LOGICAL[name]);
        }
        // Sees only literal values: a conditional `textAlign` has no `value` to look up.
        if (name === 'textAlign' && LOGICAL[node.value.value]) {
          refuse(node.value, node.value.value, LOGICAL[node.value.value]);
        }
      },
      JSXAttribute({ name, value }) {
        if (name.name === 'textAlign' && LOGICAL[value?.value]) refuse(value, value.value, LOGICAL[value.value]);
      },
    };
  },
};

const INTL_ON_PHONES = ['Collator', 'DateTimeFormat', 'NumberFormat'];

/**
 * Returns what to use instead, which completes the rule's message, or undefined when the phones
 * have the built-in.
 */
function problemWithBuiltIn({ object, property }) {
  if (property.name === 'toSorted') return '[...list].sort()';
  if (object.name === 'Array' && property.name === 'fromAsync') return 'a loop';
  if (object.name === 'crypto' || (object.name === 'globalThis' && property.name === 'crypto'))
    return 'platform/device';
  if (object.name === 'Intl' && !INTL_ON_PHONES.includes(property.name)) return 'core/format or core/i18n';
  return undefined;
}

/** Browsers and Node have these built-ins, so no test would notice that Hermes has not. */
const phoneEngine = {
  create(context) {
    const { layer } = locate(context.filename);
    // Within `platform` only files with a phone suffix are checked: `index.native.ts` is,
    // `index.ts` is not.
    const isOnPhones = layer !== 'platform' || /\.(native|android|ios)\.tsx?$/.test(context.filename);
    if (!LAYERS.includes(layer) || !isOnPhones || /\.test\.tsx?$/.test(context.filename)) return {};
    return {
      MemberExpression(node) {
        const better = problemWithBuiltIn(node);
        if (better) context.report({ node, message: `The phones' script engine lacks this: use ${better}.` });
      },
    };
  },
};

// Babel drops a class field that has no initial value, so MobX would never see it and nothing would redraw.
const initialisedFields = {
  create: (context) => ({
    PropertyDefinition(node) {
      const types = node.typeAnnotation?.typeAnnotation.types ?? [];
      // Covers `a?: string`, `a!: string` and `a: string | undefined`. Other fields without a
      // value are left alone.
      const mayBeUnset = node.optional || node.definite || types.some(({ type }) => type === 'TSUndefinedKeyword');
      // Searches the text of the whole file, so one observable class puts every class beside it
      // under the rule.
      if (node.value || !mayBeUnset || !/make(Auto)?Observable/.test(context.sourceCode.text)) return;
      context.report({ node, message: 'Write "= undefined": a field without an initial value is not observable.' });
    },
  }),
};

/**
 * The name at the end of an expression: `race?.id` gives `id`, while `list[0]` and calls give
 * undefined.
 */
const lastNameOf = (node) => {
  if (node.type === 'ChainExpression') return lastNameOf(node.expression);
  if (node.type === 'MemberExpression') return node.computed ? undefined : node.property.name;
  return node.type === 'Identifier' ? node.name : undefined;
};

// The server sends an id as a number in one answer and as text in another. Constants are compared as they are.
const sameId = {
  create: (context) => ({
    BinaryExpression(node) {
      if (!isInApp(context.filename) || !['===', '!=='].includes(node.operator)) return;
      // Both sides must look like ids: `user.id === memberId` is reported, `id === 5` is not. The
      // pattern minds case, so a constant such as `GROUP_ID` does not match.
      const areIds = [node.left, node.right].every((side) => /^id$|Id$|_id$/.test(lastNameOf(side) ?? ''));
      if (areIds) context.report({ node, message: 'Compare ids with isSameId.' });
    },
  }),
};

export default {
  meta: { name: 'project' },
  rules: {
    layers,
    'root-stores': rootStores,
    'logical-sides': logicalSides,
    'phone-engine': phoneEngine,
    'initialised-fields': initialisedFields,
    'same-id': sameId,
  },
};
