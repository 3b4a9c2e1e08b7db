import { testTour } from './tour';

testTour(4);
