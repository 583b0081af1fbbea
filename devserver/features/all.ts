export { accounts } from './accounts/handlers';
export { telemetry } from './telemetry/handlers';
export { support } from './support/handlers';
export { joinLinks } from './groups/joinLinks';
export { startup } from './startup/handlers';
export { featuresMenu } from './featuresMenu/handlers';
export { changeSegment } from './changeSegment/handlers';
