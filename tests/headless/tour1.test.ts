import { testTour } from './tour';

testTour(1);
