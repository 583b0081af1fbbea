import bicycle from 'fluentui-emoji/icons/flat/bicycle.svg';
import cooking from 'fluentui-emoji/icons/flat/cooking.svg';
import glowingStar from 'fluentui-emoji/icons/flat/glowing-star.svg';
import greenSalad from 'fluentui-emoji/icons/flat/green-salad.svg';
import runner from 'fluentui-emoji/icons/flat/person-running-default.svg';
import pregnantWoman from 'fluentui-emoji/icons/flat/pregnant-woman-default.svg';

export const communitiesList = [
  { id: 1, communityName: 'running', source: runner },
  { id: 2, communityName: 'cycling', source: bicycle },
  { id: 3, communityName: 'healthyCooking', source: cooking },
  { id: 4, communityName: 'pregnancyAndBirth', source: pregnantWoman },
  { id: 5, communityName: 'middleAge', source: glowingStar },
  { id: 6, communityName: 'healthyNutrition', source: greenSalad },
] as const;
