/*
 * Builds the list of extra help questions for one edition, each with a picture, a title and an
 * answer made of text pieces and links. The texts are looked up when the list is built, while each
 * link reads its address or phone number from the settings only when it is pressed. Web pages and
 * the phone number go through different openers.
 */
import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { t } from '@/core/i18n/t';
import { getPhoneLink, pageOf } from '@/core/links/buildLinks';
import { openLink, openWebLink } from '@/core/links/openLink';
import { settings } from '@/platform/settings';
import { link, paragraph, type Question } from '../questions/question';

/**
 * The path is Hebrew, so it is percent-encoded for use in an address: its first letter becomes
 * %D7%A1. The call would escape a slash too, so it suits a single path segment.
 */
const BRANCHES_PATH = encodeURIComponent('סניפים');

/**
 * Reads the site's address at the time of the press, not when the module loads.
 */
const openBraddelPage = (path: string) => openWebLink(pageOf(settings.BRADDEL_SITE_URL, path));

/** What Halvren's members ask besides the common questions: races, and Braddel, the organisation behind it. */
export const halvrenQuestions = (): Question[] => [
  {
    id: 'halvrenRace',
    picture: chequeredFlag,
    text: t('help:faqExtraHalvren.question.race'),
    answer: [
      paragraph(
        t('help:faqExtraHalvren.answer.race'),
        link(t('help:faqExtraHalvren.answer2.race'), () => openWebLink(settings.HALVREN_RACES_URL)),
      ),
    ],
  },
  {
    id: 'halvrenJoin',
    picture: handshake,
    text: t('help:faqExtraHalvren.question.join'),
    answer: [
      paragraph(
        t('help:faqExtraHalvren.answer.join'),
        link(t('help:faqExtraHalvren.answer2.join'), () => openBraddelPage('')),
      ),
    ],
  },
  {
    id: 'halvrenBranches',
    picture: officeBuilding,
    text: t('help:faqExtraHalvren.question.branches'),
    answer: [
      paragraph(
        t('help:faqExtraHalvren.answer.branches'),
        link(t('help:faqExtraHalvren.answer2.branches'), () => openBraddelPage(BRANCHES_PATH)),
        t('help:common.or'),
        link(t('help:faqExtraHalvren.answer3.branches'), () =>
          openLink(getPhoneLink(settings.BRADDEL_CALL_CENTER_PHONE)),
        ),
      ),
    ],
  },
];
