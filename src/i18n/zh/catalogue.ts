/*
 * Assembles the Traditional Chinese catalogue by importing one default export per namespace and
 * gathering them into a single object. File names are kebab-case and the keys camelCase, so
 * './role-chat-history' is reached as roleChatHistory. The imports are static, so loading this
 * module loads all of the language's namespaces together.
 */
import type { Catalogue } from '../texts';
import activityDetail from './activity-detail';
import activityFestival from './activity-festival';
import afinityLevel from './afinity-level';
import assistant from './assistant';
import boarding from './boarding';
import chat from './chat';
import chatHistory from './chat-history';
import common from './common';
import community from './community';
import communityGuide from './community-guide';
import connection from './connection';
import conversation from './conversation';
import costHistory from './cost-history';
import createPost from './create-post';
import creatorCenter from './creator-center';
import creatorGuide from './creator-guide';
import creatorPoster from './creator-poster';
import customActivity from './custom-activity';
import dialog from './dialog';
import diaryDetail from './diary-detail';
import dream from './dream';
import editProfile from './edit-profile';
import email from './email';
import faq from './faq';
import favorites from './favorites';
import form from './form';
import forum from './forum';
import genderPreference from './gender-preference';
import hotSearch from './hot-search';
import innerThoughts from './inner-thoughts';
import languageSetting from './language-setting';
import login from './login';
import memory from './memory';
import messages from './messages';
import notification from './notification';
import pay from './pay';
import persona from './persona';
import posts from './posts';
import profile from './profile';
import report from './report';
import role from './role';
import roleChatHistory from './role-chat-history';
import roleDrafts from './role-drafts';
import searchResult from './search-result';
import settings from './settings';
import square from './square';
import submission from './submission';
import survey from './survey';
import task from './task';
import ugc from './ugc';
import ugcGuide from './ugc-guide';
import user from './user';

/**
 * Shorthand properties make each import name double as the catalogue key, so renaming an import
 * here also renames the key that lookups depend on. Adding a namespace takes three steps: the
 * namespace file, its import above and its entry in this object. `satisfies Catalogue` turns a
 * missing required namespace, or one of the wrong shape, into a type error instead of a missing
 * text at run time. The order of entries differs from that of the imports and has no effect on
 * lookup by key.
 */
export default {
  profile,
  square,
  common,
  hotSearch,
  chatHistory,
  editProfile,
  form,
  persona,
  role,
  user,
  task,
  survey,
  settings,
  conversation,
  chat,
  dialog,
  report,
  ugc,
  email,
  community,
  assistant,
  boarding,
  login,
  notification,
  pay,
  connection,
  posts,
  submission,
  customActivity,
  languageSetting,
  costHistory,
  messages,
  createPost,
  roleChatHistory,
  afinityLevel,
  favorites,
  innerThoughts,
  roleDrafts,
  diaryDetail,
  memory,
  faq,
  activityDetail,
  forum,
  searchResult,
  communityGuide,
  dream,
  creatorCenter,
  creatorPoster,
  creatorGuide,
  genderPreference,
  ugcGuide,
  activityFestival,
} satisfies Catalogue;
