// For the tests, which cannot load the compiler themselves.
import { readAnswerTypes } from './readAnswerTypes';

process.stdout.write(JSON.stringify(readAnswerTypes()));
