import { testTour } from './tour';

testTour(3);
