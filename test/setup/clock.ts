import { TEST_START_TIME } from '../settings';

// Demo figures follow the time of day, so every test file starts at the same moment. The clock runs on from there.
const realNow = Date.now;
const offset = TEST_START_TIME - realNow();
Date.now = () => realNow() + offset;

globalThis.Date = new Proxy(Date, {
  construct: (RealDate, args, subclass) => Reflect.construct(RealDate, args.length ? args : [Date.now()], subclass),
});
