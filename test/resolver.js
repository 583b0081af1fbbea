// Leaves Jest's search for modules to the resolver that Reanimated ships.
module.exports = require('react-native-reanimated/jest/resolver');
