import { type ConfigPlugin, withGradleProperties } from 'expo/config-plugins';

const PROPERTY = 'org.gradle.jvmargs';

/** The template's 2 GB, with 512 MB for classes, are too few for shrinking a store build. */
export const withGradleMemory: ConfigPlugin = (config) =>
  withGradleProperties(config, (modded) => {
    modded.modResults = [
      ...modded.modResults.filter((item) => item.type !== 'property' || item.key !== PROPERTY),
      { type: 'property', key: PROPERTY, value: '-Xmx4g -XX:MaxMetaspaceSize=1g' },
    ];
    return modded;
  });
