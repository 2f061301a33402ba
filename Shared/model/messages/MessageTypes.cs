/*
 * Gives message type numbers a name and turns a number back into that name for logs. Message
 * subclasses write their number as a literal in Type, as LoginAnswer does with 11, so a constant
 * here and the literal in its class have to change together. The numbers run in blocks by subject
 * with gaps between them, and a request is often followed by its answer at the next number.
 * GetName looks the number up among the constants of this class, so renaming a constant changes
 * the log text, and a shared value takes the name declared first.
 */
namespace com.stonecrow.vyr.messages;

/// <summary>The type numbers by which messages travel.</summary>
public static class MessageTypes
{
    /// <summary>
    /// The two negative values, -2 and -1, lie below the subject blocks, so a type under zero never
    /// belongs to one of them.
    /// </summary>
    public const int BATCH_MESSAGE_TYPE = -2;
    /// <summary>
    /// Has the same value as Message.NOT_ENUMERATED_MESSAGE. The two are declared separately, so
    /// changing one alone would leave messages outside the catalogue with a number that no longer
    /// has this name.
    /// </summary>
    public const int UNDEFINED_MESSAGE_TYPE = -1;
    /// <summary>
    /// Zero is a real type and also the default of an int. A type variable left unset therefore
    /// reads as this message and not as UNDEFINED_MESSAGE_TYPE.
    /// </summary>
    public const int COMPLEX_MESSAGE = 0;
    /// <summary>
    /// The first pair shows the usual numbering: request n, answer n + 1, here 1 and 2. It is a
    /// habit and not a rule to compute with, because several later requests are followed by
    /// something other than their answer.
    /// </summary>
    public const int RSA_DES_STARTING_PACKET_REQUEST = 1;
    public const int RSA_DES_STARTING_PACKET_ANSWER = 2;

    /// <summary>
    /// LoginAnswer carries 11. Logging in to a battle is a separate pair, 5000 and 5001, so code
    /// that handles these two does not cover it. After the registration pair, single messages such
    /// as configurations mix with the profile pair 16 and 17.
    /// </summary>
    public const int LOGIN_REQUEST = 10;
    public const int LOGIN_ANSWER = 11;
    public const int REGISTRATION_REQUEST = 12;
    public const int REGISTRATION_ANSWER = 13;
    public const int DEVICE_QUALITY_CONFIGURATION = 14;
    public const int GENERAL_CONFIGURATION = 15;
    public const int ONLINE_PROFILE_REQUEST = 16;
    public const int ONLINE_PROFILE_ANSWER = 17;
    public const int USER_CONFIGURATION = 18;
    public const int GO_TO_UPDATE_CLIENT = 19;
    public const int CLIENT_INFO = 20;

    /// <summary>
    /// Two pairs fill 25 to 28, then PUMP_NEW_REQUEST stands alone at 29. The next number, 30, is a
    /// notification, and 31 is named as an answer without any RATE_GAME_REQUEST beside it.
    /// </summary>
    public const int USE_TEMPLATE_REQUEST = 25;
    public const int USE_TEMPLATE_ANSWER = 26;
    public const int PUMP_QUEST_REQUEST = 27;
    public const int PUMP_QUEST_ANSWER = 28;
    public const int PUMP_NEW_REQUEST = 29;
    public const int RATE_GAME_NOTIFICATION = 30;
    public const int RATE_GAME_ANSWER = 31;
    public const int RATE_REVIEW_REQUEST = 32;

    public const int READY_TO_ACT_REQUEST = 50;
    public const int READY_TO_ACT_ANSWER = 51;

    /// <summary>
    /// Restoring a battle session has its own pair, 5090 and 5091. The pause and resume
    /// notifications at 62 and 63 have no answer constants.
    /// </summary>
    public const int SESSION_RESTORE_REQUEST = 60;
    public const int SESSION_RESTORE_ANSWER = 61;
    public const int CLIENT_PAUSED_NOTIFICATION = 62;
    public const int CLIENT_RESUME_NOTIFICATION = 63;
    public const int RETURN_FROM_BATTLE_REQUEST = 64;
    public const int RETURN_FROM_BATTLE_ANSWER = 65;

    public const int CLIENT_UNLOCK_NOTIFICATION = 70;

    /// <summary>
    /// LogoutRequest carries this number. No answer constant goes with it, unlike login, and
    /// leaving a battle is a different type, BATTLE_LOGOUT_REQUEST at 5101.
    /// </summary>
    public const int LOGOUT_REQUEST = 90;

    public const int ACTIVATE_PIN_REQUEST = 93;
    public const int ACTIVATE_PIN_ANSWER = 94;
    public const int PIN_REQUEST = 95;

    public const int PING = 100;
    public const int EVENT_NOTIFICATION = 101;
    public const int CLIENT_ERROR = 102;
    /// <summary>
    /// The class that carries 103 is MainMessageException, so the link between class and constant
    /// is the number and not the name.
    /// </summary>
    public const int EXCEPTION = 103;
    public const int CHECK_SOCKET = 104;
    public const int GIVE_CLIENT_LOG = 105;

    public const int RESOURCE_REQUEST = 110;
    public const int RESOURCE_ANSWER = 111;

    public const int TIME_SYNC_REQUEST = 120;
    public const int TIME_SYNC_ANSWER = 121;
    public const int PING_HOST_RESULT = 122;

    public const int NOTIFICATION_ANSWER = 130;

    /// <summary>
    /// The search for clans by name stands here beside the profile search, outside the clan block
    /// that starts at 2000. Finding a clan in the ratings is separate again, at 1960 and 1970.
    /// </summary>
    public const int PROFILE_STATISTICS_REQUEST = 140;
    public const int PROFILE_STATISTICS_ANSWER = 141;
    public const int FIND_PROFILES_BY_NAME_REQUEST = 142;
    public const int FIND_PROFILES_BY_NAME_ANSWER = 143;
    public const int FIND_CLANS_BY_NAME_REQUEST = 144;
    public const int FIND_CLANS_BY_NAME_ANSWER = 145;

    /// <summary>
    /// One pair, 151 and 152, among single messages. Other advertising types sit with the feature
    /// they serve, for example 1512 for dailies, 1608 for upgrades, 2410 for gift boxes and 2906
    /// for supplies, so a range test on this block would miss them.
    /// </summary>
    public const int SHOW_ADS = 150;
    public const int ADS_REWARD_REQUEST = 151;
    public const int ADS_REWARD_ANSWER = 152;
    public const int ADS_SWITCHER = 153;
    public const int PUSH_SWITCHER = 154;

    /// <summary>
    /// Five pairs with even requests, 160 to 168. The replay pair here is distinct from
    /// BATTLE_REPLAY, which is 32000, and the last pair switches the fraction although the run is
    /// otherwise about battles.
    /// </summary>
    public const int BATTLE_LIST_REQUEST = 160;
    public const int BATTLE_LIST_ANSWER = 161;
    public const int BATTLE_REPLAY_REQUEST = 162;
    public const int BATTLE_REPLAY_ANSWER = 163;
    public const int BATTLE_VIDEO_MINE_LIST_REQUEST = 164;
    public const int BATTLE_VIDEO_MINE_LIST_ANSWER = 165;
    public const int BATTLE_VIDEO_UPLOADED_LIST_REQUEST = 166;
    public const int BATTLE_VIDEO_UPLOADED_LIST_ANSWER = 167;
    public const int SWITCH_FRACTION_REQUEST = 168;
    public const int SWITCH_FRACTION_ANSWER = 169;

    public const int GO_TO_MAIN_SERVER = 180;
    public const int MAIN_SERVER_IS_DOWN = 181;
    public const int GO_TO_RELOGIN = 182;

    public const int CHANGE_AN_ENTITY = 200;
    public const int CHANGE_AN_ENTITY_COMPLEX = 201;
    public const int ADD_AN_ENTITY = 202;
    public const int DELETE_AN_ENTITY = 203;

    public const int TEXT_MESSAGE_NOTIFICATION = 240;
    public const int TEXT_MESSAGE_ANSWER = 241;
    public const int UNIVERSAL_WINDOW_REQUEST = 242;
    public const int UNIVERSAL_WINDOW_MESSAGE = 243;

    /// <summary>
    /// The numbers jump from 243 to 700 here. The values are ordered but sparse, so they suit a
    /// dictionary or a switch and not an array index.
    /// </summary>
    public const int CHANGE_LOCALE_REQUEST = 700;
    public const int CHANGE_LOCALE_ANSWER = 701;
    public const int BIND_SOCIAL_PROFILE_REQUEST = 702;
    public const int BIND_SOCIAL_PROFILE_ANSWER = 703;
    public const int RESET_ACCOUNT_REQUEST = 704;
    public const int RESET_ACCOUNT_ANSWER = 705;

    /// <summary>
    /// The run from 1000 to 1013 has no gap and no answer constants. The prefix is not confined to
    /// it: SET_AVATAR_REQUEST is 1070 and SET_TICKET is 6052, so selecting by name and selecting by
    /// range give different sets.
    /// </summary>
    public const int SET_PROFILE_LEVEL = 1000;
    public const int SET_GOLD = 1001;
    public const int SET_CREDITS = 1002;
    public const int SET_EXPERIENCE = 1003;
    public const int SET_RANK = 1004;
    public const int SET_STARS = 1005;
    public const int SET_PVP_PRICES = 1006;
    public const int SET_NEXT_EPISODE_INFO = 1007;
    public const int SET_SKILL_POINTS = 1008;
    public const int SET_TOKENS = 1009;
    public const int SET_SKIRMISH_INVITE_SENT = 1010;
    public const int SET_UPGRADE = 1011;
    public const int SET_BPEXP = 1012;
    public const int SET_CLAN_GOLD = 1013;

    /// <summary>
    /// Added and deleted alternate, boosts at 1020 and 1021, then troops at 1022 and 1023. The
    /// goods types at 1292 and 1293 follow the same order.
    /// </summary>
    public const int ADDED_BOOSTS = 1020;
    public const int DELETED_BOOSTS = 1021;
    public const int ADDED_TROOPS = 1022;
    public const int DELETED_TROOPS = 1023;

    public const int SALARY_NOTIFICATION = 1030;
    public const int REGULAR_PAYMENT_NOTIFICATION = 1031;

    /// <summary>
    /// The single notification at 1040 moves the next pair to an odd request, 1041, answered by
    /// 1042. Whether a number is odd or even therefore does not tell a request from an answer.
    /// </summary>
    public const int PROFILE_LEVEL_NOTIFICATION = 1040;
    public const int NEXT_PROFILE_LEVEL_REQUEST = 1041;
    public const int NEXT_PROFILE_LEVEL_ANSWER = 1042;
    public const int PROFILE_RANK_NOTIFICATION = 1043;

    public const int CHANGE_COUNTRY_REQUEST = 1050;
    public const int CHANGE_COUNTRY_ANSWER = 1051;
    public const int CHANGE_LANGUAGE_CHAT_REQUEST = 1052;
    public const int CHANGE_LANGUAGE_CHAT_ANSWER = 1053;

    /// <summary>
    /// Adding one to a request does not work throughout this run. It holds for
    /// APPROVE_NAME_REQUEST, 1067 to 1068, but CHECK_PROFILE_STATE_REQUEST at 1066 is followed by
    /// that other request and has no answer constant of its own.
    /// </summary>
    public const int CHOOSE_PROFILE_REQUEST = 1060;
    public const int CHOOSE_PROFILE_ANSWER = 1061;
    public const int CHANGE_NAME_REQUEST = 1062;
    public const int CHANGE_NAME_ANSWER = 1063;
    public const int PROFILE_CHANGE_STATE = 1064;
    public const int PROFILE_CHANGE_STATE_LIST = 1065;
    public const int CHECK_PROFILE_STATE_REQUEST = 1066;
    public const int APPROVE_NAME_REQUEST = 1067;
    public const int APPROVE_NAME_ANSWER = 1068;

    public const int SET_AVATAR_REQUEST = 1070;
    public const int SET_AVATAR_ANSWER = 1071;
    public const int ADD_AVATAR_ELEMENT = 1072;

    public const int BOOSTS_PREFERRED_ADD_REQUEST = 1080;
    public const int BOOSTS_PREFERRED_ADD_ANSWER = 1081;
    public const int BOOSTS_PREFERRED_RESET_REQUEST = 1082;
    public const int BOOSTS_PREFERRED_RESET_ANSWER = 1083;

    /// <summary>
    /// A debug type that stands alone. Further debug types are numbered inside their subjects, at
    /// 1509 for dailies and at 2904 and 2905 for supplies, so no single range covers them.
    /// </summary>
    public const int DEBUG_PVP_WIN_REQUEST = 1090;

    public const int BUY_GOODS_REQUEST = 1200;
    public const int BUY_GOODS_ANSWER = 1201;

    public const int BILLING_NOTIFICATION = 1220;

    /// <summary>
    /// PACK_AVAILABILITY_UPDATE takes one number, 1242, after the first pair. The pairs behind it
    /// therefore start at odd numbers: 1243, 1245 and 1247, the last of them answered by 1248.
    /// </summary>
    public const int CONSUME_PURCHASE_REQUEST = 1240;
    public const int CONSUME_PURCHASE_ANSWER = 1241;
    public const int PACK_AVAILABILITY_UPDATE = 1242;
    public const int TAPJOY_SPEND_BALANCE_REQUEST = 1243;
    public const int TAPJOY_SPEND_BALANCE_ANSWER = 1244;
    public const int PROVIDER_BILLING_REQUEST = 1245;
    public const int PROVIDER_BILLING_ANSWER = 1246;
    public const int PROMO_CODE_REQUEST = 1247;
    public const int PROMO_CODE_ANSWER = 1248;

    public const int SALE_UPDATE_REQUEST = 1250;
    public const int SALE_UPDATE_ANSWER = 1251;

    /// <summary>
    /// An update followed by three requests at consecutive numbers, 1271 to 1273, with no answer
    /// constants among them.
    /// </summary>
    public const int PREMIUM_CONFIGURATION_UPDATE = 1270;
    public const int PREMIUM_SHOW_REQUEST = 1271;
    public const int PREMIUM_ENEMY_REQUEST = 1272;
    public const int PREMIUM_STAR_BONUS_REQUEST = 1273;

    public const int SECOND_UPGRADE_AVAILABILITY = 1275;
    public const int CLAN_DONATE_SETTINGS_REQUEST = 1276;

    public const int ADD_GOODS = 1292;
    public const int DELETE_GOODS = 1293;

    /// <summary>
    /// The chat login starts at the odd number 1301. The bans that follow are two separate types,
    /// 1303 and 1304, and code that reacts to one does not receive the other under the same number.
    /// </summary>
    public const int CHAT_LOGIN_REQUEST = 1301;
    public const int CHAT_LOGIN_ANSWER = 1302;
    public const int CHAT_BAN_NOTIFICATION = 1303;
    public const int ROOMMATE_CHAT_BAN_NOTIFICATION = 1304;

    /// <summary>
    /// Joining has an answer and leaving has none, so 1323 is not declared. Common chat and clan
    /// chat do name a leave answer, 1353 and 1408, which means the chats cannot share one
    /// assumption about leaving.
    /// </summary>
    public const int PRIVATE_CHAT_JOIN_REQUEST = 1320;
    public const int PRIVATE_CHAT_JOIN_ANSWER = 1321;
    public const int PRIVATE_CHAT_LEAVE_REQUEST = 1322;

    /// <summary>
    /// Several actions come in threes: request, answer, notification. A new room uses 1324, 1325
    /// and 1326, approval uses 1327 to 1329, and a post uses 1332 to 1334. The third name of the
    /// approval group reads APPROVED and not APPROVE, which matters when searching by name.
    /// </summary>
    public const int PRIVATE_CHAT_NEW_ROOM_REQUEST = 1324;
    public const int PRIVATE_CHAT_NEW_ROOM_ANSWER = 1325;
    public const int PRIVATE_CHAT_NEW_ROOM_NOTIFICATION = 1326;
    public const int PRIVATE_CHAT_APPROVE_ROOM_REQUEST = 1327;
    public const int PRIVATE_CHAT_APPROVE_ROOM_ANSWER = 1328;
    public const int PRIVATE_CHAT_APPROVED_ROOM_NOTIFICATION = 1329;
    public const int PRIVATE_CHAT_HISTORY_REQUEST = 1330;
    public const int PRIVATE_CHAT_HISTORY_ANSWER = 1331;
    public const int PRIVATE_CHAT_POST_REQUEST = 1332;
    public const int PRIVATE_CHAT_POST_ANSWER = 1333;
    public const int PRIVATE_CHAT_POST_NOTIFICATION = 1334;
    public const int PRIVATE_CHAT_READ_REQUEST = 1335;

    public const int PRIVATE_CHAT_UNREAD_COUNT_NOTIFICATION = 1337;
    public const int PRIVATE_CHAT_IGNORE_REQUEST = 1338;
    public const int PRIVATE_CHAT_IGNORE_ANSWER = 1339;

    /// <summary>
    /// Fifteen consecutive numbers, 1350 to 1364. POST_LIST at 1356 is a single type between the
    /// history pair and the post group, and the offline notification at 1360 moves the ignore and
    /// complaint pairs to odd requests, 1361 and 1363.
    /// </summary>
    public const int COMMON_CHAT_JOIN_REQUEST = 1350;
    public const int COMMON_CHAT_JOIN_ANSWER = 1351;
    public const int COMMON_CHAT_LEAVE_REQUEST = 1352;
    public const int COMMON_CHAT_LEAVE_ANSWER = 1353;
    public const int COMMON_CHAT_HISTORY_REQUEST = 1354;
    public const int COMMON_CHAT_HISTORY_ANSWER = 1355;
    public const int COMMON_CHAT_POST_LIST = 1356;
    public const int COMMON_CHAT_POST_REQUEST = 1357;
    public const int COMMON_CHAT_POST_ANSWER = 1358;
    public const int COMMON_CHAT_POST_NOTIFICATION = 1359;
    public const int COMMON_CHAT_OFFLINE_NOTIFICATION = 1360;
    public const int COMMON_CHAT_IGNORE_REQUEST = 1361;
    public const int COMMON_CHAT_IGNORE_ANSWER = 1362;
    public const int COMMON_CHAT_COMPLAINT_REQUEST = 1363;
    public const int COMMON_CHAT_COMPLAINT_ANSWER = 1364;

    /// <summary>
    /// Join and leave are laid out as in private chat: a pair, a request without an answer
    /// constant, then an undeclared number, here 1383. The unread count likewise comes two above
    /// the read request, 1391 after 1389, as 1337 comes after 1335.
    /// </summary>
    public const int SUPPORT_CHAT_JOIN_REQUEST = 1380;
    public const int SUPPORT_CHAT_JOIN_ANSWER = 1381;
    public const int SUPPORT_CHAT_LEAVE_REQUEST = 1382;

    public const int SUPPORT_CHAT_HISTORY_REQUEST = 1384;
    public const int SUPPORT_CHAT_HISTORY_ANSWER = 1385;
    public const int SUPPORT_CHAT_POST_REQUEST = 1386;
    public const int SUPPORT_CHAT_POST_ANSWER = 1387;
    public const int SUPPORT_CHAT_POST_NOTIFICATION = 1388;
    public const int SUPPORT_CHAT_READ_REQUEST = 1389;

    public const int SUPPORT_CHAT_UNREAD_COUNT_NOTIFICATION = 1391;

    /// <summary>
    /// Posting comes first here and joining only at 1405, unlike the other chats that can be
    /// joined. The unread amount is a request and answer pair, 1409 and 1410, where private and
    /// support chat have a notification for it.
    /// </summary>
    public const int CLAN_CHAT_POST_REQUEST = 1400;
    public const int CLAN_CHAT_POST_ANSWER = 1401;
    public const int CLAN_CHAT_POST_NOTIFICATION = 1402;
    public const int CLAN_CHAT_HISTORY_REQUEST = 1403;
    public const int CLAN_CHAT_HISTORY_ANSWER = 1404;
    public const int CLAN_CHAT_JOIN_REQUEST = 1405;
    public const int CLAN_CHAT_JOIN_ANSWER = 1406;
    public const int CLAN_CHAT_LEAVE_REQUEST = 1407;
    public const int CLAN_CHAT_LEAVE_ANSWER = 1408;
    public const int CLAN_CHAT_UNREAD_POSTS_AMOUNT_REQUEST = 1409;
    public const int CLAN_CHAT_UNREAD_POSTS_AMOUNT_ANSWER = 1410;

    /// <summary>
    /// The thirteen types from 1420 to 1432 set a layout that fraction chat repeats 30 higher and
    /// language chat 60 higher. The complaint request, for example, is 1431, 1461 and 1491. Nothing
    /// in this class computes the offset, so a type added to one of the three has to be added to
    /// the others by hand if the layout is to hold.
    /// </summary>
    public const int COUNTRY_CHAT_JOIN_REQUEST = 1420;
    public const int COUNTRY_CHAT_JOIN_ANSWER = 1421;
    public const int COUNTRY_CHAT_LEAVE_REQUEST = 1422;
    public const int COUNTRY_CHAT_POST_REQUEST = 1423;
    public const int COUNTRY_CHAT_POST_ANSWER = 1424;
    public const int COUNTRY_CHAT_POST_NOTIFICATION = 1425;
    public const int COUNTRY_CHAT_IGNORE_REQUEST = 1426;
    public const int COUNTRY_CHAT_IGNORE_ANSWER = 1427;
    public const int COUNTRY_CHAT_POST_LIST = 1428;
    public const int COUNTRY_CHAT_HISTORY_REQUEST = 1429;
    public const int COUNTRY_CHAT_HISTORY_ANSWER = 1430;
    public const int COUNTRY_CHAT_COMPLAINT_REQUEST = 1431;
    public const int COUNTRY_CHAT_COMPLAINT_ANSWER = 1432;

    /// <summary>
    /// Same order as country chat plus 30: the post request is 1453 against 1423. Leaving, 1452,
    /// has no answer constant, so the number after it already belongs to posting.
    /// </summary>
    public const int FRACTION_CHAT_JOIN_REQUEST = 1450;
    public const int FRACTION_CHAT_JOIN_ANSWER = 1451;
    public const int FRACTION_CHAT_LEAVE_REQUEST = 1452;
    public const int FRACTION_CHAT_POST_REQUEST = 1453;
    public const int FRACTION_CHAT_POST_ANSWER = 1454;
    public const int FRACTION_CHAT_POST_NOTIFICATION = 1455;
    public const int FRACTION_CHAT_IGNORE_REQUEST = 1456;
    public const int FRACTION_CHAT_IGNORE_ANSWER = 1457;
    public const int FRACTION_CHAT_POST_LIST = 1458;
    public const int FRACTION_CHAT_HISTORY_REQUEST = 1459;
    public const int FRACTION_CHAT_HISTORY_ANSWER = 1460;
    public const int FRACTION_CHAT_COMPLAINT_REQUEST = 1461;
    public const int FRACTION_CHAT_COMPLAINT_ANSWER = 1462;

    /// <summary>
    /// This chat has a history pair alone, with no constants for joining, leaving or posting.
    /// </summary>
    public const int NEWS_CHAT_HISTORY_REQUEST = 1470;
    public const int NEWS_CHAT_HISTORY_ANSWER = 1471;

    /// <summary>
    /// Same order as country chat plus 60: the post list is 1488 against 1428. Changing the
    /// language of the chat is not in this block but with the profile types, at 1052 and 1053.
    /// </summary>
    public const int LANGUAGE_CHAT_JOIN_REQUEST = 1480;
    public const int LANGUAGE_CHAT_JOIN_ANSWER = 1481;
    public const int LANGUAGE_CHAT_LEAVE_REQUEST = 1482;
    public const int LANGUAGE_CHAT_POST_REQUEST = 1483;
    public const int LANGUAGE_CHAT_POST_ANSWER = 1484;
    public const int LANGUAGE_CHAT_POST_NOTIFICATION = 1485;
    public const int LANGUAGE_CHAT_IGNORE_REQUEST = 1486;
    public const int LANGUAGE_CHAT_IGNORE_ANSWER = 1487;
    public const int LANGUAGE_CHAT_POST_LIST = 1488;
    public const int LANGUAGE_CHAT_HISTORY_REQUEST = 1489;
    public const int LANGUAGE_CHAT_HISTORY_ANSWER = 1490;
    public const int LANGUAGE_CHAT_COMPLAINT_REQUEST = 1491;
    public const int LANGUAGE_CHAT_COMPLAINT_ANSWER = 1492;

    /// <summary>
    /// The opening notification puts the first requests on odd numbers, 1501 to 1507.
    /// DAILY_DEBUG_UPDATE_REQUEST at 1509 has no answer constant and so moves the chest and
    /// advertising pairs back to even requests, 1510 and 1512.
    /// </summary>
    public const int DAILY_UPDATE_NOTIFICATION = 1500;
    public const int DAILY_REPLACE_REQUEST = 1501;
    public const int DAILY_REPLACE_ANSWER = 1502;
    public const int DAILY_REWARD_REQUEST = 1503;
    public const int DAILY_REWARD_ANSWER = 1504;
    public const int DAILY_CONFIGURATION_UPDATE_REQUEST = 1505;
    public const int DAILY_CONFIGURATION_UPDATE_ANSWER = 1506;
    public const int DAILY_STREAK_REQUEST = 1507;
    public const int DAILY_STREAK_ANSWER = 1508;
    public const int DAILY_DEBUG_UPDATE_REQUEST = 1509;
    public const int DAILY_CHEST_REQUEST = 1510;
    public const int DAILY_CHEST_ANSWER = 1511;
    public const int DAILY_ADS_REQUEST = 1512;
    public const int DAILY_ADS_ANSWER = 1513;

    /// <summary>
    /// UPGRADE_NOTIFICATION, 1602, and UPGRADES_NOTIFICATION, 1610, differ by one letter in the
    /// name and are separate types. CONFIRM_ACCELERATE_UPGRADE_REQUEST at 1607 has no answer
    /// constant of its own; the next number is already the advertising request.
    /// </summary>
    public const int UPGRADE_REQUEST = 1600;
    public const int UPGRADE_ANSWER = 1601;
    public const int UPGRADE_NOTIFICATION = 1602;
    public const int CANCEL_UPGRADE_REQUEST = 1603;
    public const int CANCEL_UPGRADE_ANSWER = 1604;
    public const int ACCELERATE_UPGRADE_REQUEST = 1605;
    public const int ACCELERATE_UPGRADE_ANSWER = 1606;
    public const int CONFIRM_ACCELERATE_UPGRADE_REQUEST = 1607;
    public const int ADS_ACCELERATE_UPGRADE_REQUEST = 1608;
    public const int ADS_ACCELERATE_UPGRADE_ANSWER = 1609;
    public const int UPGRADES_NOTIFICATION = 1610;
    public const int DEGRADE_REQUEST = 1611;
    public const int DEGRADE_ANSWER = 1612;
    public const int DEGRADE_ALL_REQUEST = 1613;
    public const int DEGRADE_ALL_ANSWER = 1614;
    public const int UPGRADE_TEMPLATE_REQUEST = 1615;
    public const int UPGRADE_TEMPLATE_ANSWER = 1616;

    /// <summary>
    /// Three notifications come before the pairs 1703 with 1704 and 1705 with 1706, and a fourth,
    /// INITIAL_QUEST_NOTIFICATION, closes the run at 1707.
    /// </summary>
    public const int AVAILABLE_QUEST_NOTIFICATION = 1700;
    public const int CHECKED_QUESTS_NOTIFICATION = 1701;
    public const int EXECUTED_QUEST_NOTIFICATION = 1702;
    public const int FINISH_QUEST_REQUEST = 1703;
    public const int FINISH_QUEST_ANSWER = 1704;
    public const int READ_QUEST_REQUEST = 1705;
    public const int READ_QUEST_ANSWER = 1706;
    public const int INITIAL_QUEST_NOTIFICATION = 1707;

    public const int ACHIEVEMENT_REACHED_NOTIFICATION = 1800;
    public const int ACHIEVEMENT_READ_REQUEST = 1801;
    public const int ACHIEVEMENT_READ_ANSWER = 1802;

    public const int ACHIEVEMENT_STATISTICS_REQUEST = 1820;
    public const int ACHIEVEMENT_STATISTICS_ANSWER = 1821;

    public const int ACHIEVEMENT_CONFIGURATION_UPDATE = 1830;

    /// <summary>
    /// Each rating action has its own small block with room behind it, the page at 1900 and the
    /// clan page at 1940. Finding the player's own entry and finding another one are different
    /// pairs, for profiles 1920 and 1930, for clans 1960 and 1970.
    /// </summary>
    public const int RATING_PAGE_REQUEST = 1900;
    public const int RATING_PAGE_ANSWER = 1901;

    public const int RATING_FIND_MYSELF_REQUEST = 1920;
    public const int RATING_FIND_MYSELF_ANSWER = 1921;

    public const int RATING_FIND_PROFILE_REQUEST = 1930;
    public const int RATING_FIND_PROFILE_ANSWER = 1931;

    public const int RATING_CLAN_PAGE_REQUEST = 1940;
    public const int RATING_CLAN_PAGE_ANSWER = 1941;

    public const int RATING_FIND_YOUR_CLAN_REQUEST = 1960;
    public const int RATING_FIND_YOUR_CLAN_ANSWER = 1961;

    public const int RATING_FIND_CLAN_REQUEST = 1970;
    public const int RATING_FIND_CLAN_ANSWER = 1971;

    /// <summary>
    /// Four pairs with even requests. RECRUITER_EARN at 1992 and RECRUITS_REWARD at 1996 have
    /// similar names but are separate exchanges.
    /// </summary>
    public const int RECRUITING_INFO_REQUEST = 1990;
    public const int RECRUITING_INFO_ANSWER = 1991;
    public const int RECRUITER_EARN_REQUEST = 1992;
    public const int RECRUITER_EARN_ANSWER = 1993;
    public const int RECRUITING_UPDATE_REQUEST = 1994;
    public const int RECRUITING_UPDATE_ANSWER = 1995;
    public const int RECRUITS_REWARD_REQUEST = 1996;
    public const int RECRUITS_REWARD_ANSWER = 1997;

    /// <summary>
    /// The clan types fill 2000 to 2072 without a gap, so the next free number in the run is 2073.
    /// Notifications often follow their pair, as 2008 follows 2006 and 2007, but not throughout:
    /// the rights update is 2017 and 2018 with its notification at 2061, the leader change 2054 and
    /// 2055 with 2062, and the history 2059 and 2060 with 2063. CLAN_TAKE_BONUS_REQUEST, 2052, has
    /// no answer constant.
    /// </summary>
    public const int CLAN_CREATE_REQUEST = 2000;
    public const int CLAN_CREATE_ANSWER = 2001;
    public const int CLAN_CALL_REQUEST = 2002;
    public const int CLAN_CALL_ANSWER = 2003;
    public const int CLAN_GET_REQUEST = 2004;
    public const int CLAN_GET_ANSWER = 2005;
    public const int CLAN_CALL_CONFIRMATION_REQUEST = 2006;
    public const int CLAN_CALL_CONFIRMATION_ANSWER = 2007;
    public const int CLAN_CALL_CONFIRMATION_NOTIFICATION = 2008;
    public const int CLAN_LEAVE_REQUEST = 2009;
    public const int CLAN_LEAVE_ANSWER = 2010;
    public const int CLAN_LEAVE_NOTIFICATION = 2011;
    public const int CLAN_EXCLUDE_REQUEST = 2012;
    public const int CLAN_EXCLUDE_ANSWER = 2013;
    public const int CLAN_EXCLUDE_NOTIFICATION = 2014;
    public const int CLAN_CALL_AVAILABILITY_REQUEST = 2015;
    public const int CLAN_CALL_AVAILABILITY_ANSWER = 2016;
    public const int CLAN_RIGHTS_UPDATE_REQUEST = 2017;
    public const int CLAN_RIGHTS_UPDATE_ANSWER = 2018;
    public const int CLAN_ADD_DEPUTY_REQUEST = 2019;
    public const int CLAN_ADD_DEPUTY_ANSWER = 2020;
    public const int CLAN_ADD_DEPUTY_NOTIFICATION = 2021;
    public const int CLAN_REMOVE_DEPUTY_REQUEST = 2022;
    public const int CLAN_REMOVE_DEPUTY_ANSWER = 2023;
    public const int CLAN_REMOVE_DEPUTY_NOTIFICATION = 2024;
    public const int CLAN_CALLER_LEVEL_REQUEST = 2025;
    public const int CLAN_CALLER_LEVEL_ANSWER = 2026;
    public const int CLAN_DISMISS_REQUEST = 2027;
    public const int CLAN_DISMISS_ANSWER = 2028;
    public const int CLAN_DESCRIPTION_REQUEST = 2029;
    public const int CLAN_DESCRIPTION_ANSWER = 2030;
    public const int CLAN_LIST_REQUEST = 2031;
    public const int CLAN_LIST_ANSWER = 2032;
    public const int CLAN_CALL_LIST_REQUEST = 2033;
    public const int CLAN_CALL_LIST_ANSWER = 2034;
    public const int CLAN_CALL_REMOVE_REQUEST = 2035;
    public const int CLAN_CALL_REMOVE_ANSWER = 2036;
    public const int CLAN_INFO_REQUEST = 2037;
    public const int CLAN_INFO_ANSWER = 2038;
    public const int CLAN_PARTICIPANTS_REQUEST = 2039;
    public const int CLAN_PARTICIPANTS_ANSWER = 2040;
    public const int CLAN_APPROVE_NAME_REQUEST = 2041;
    public const int CLAN_APPROVE_NAME_ANSWER = 2042;
    public const int CLAN_REJECT_ALL_CALLS_REQUEST = 2043;
    public const int CLAN_REJECT_ALL_CALLS_ANSWER = 2044;
    public const int CLAN_CALL_REJECTION_NOTIFICATION = 2045;
    public const int CLAN_BATTLE_LIST_REQUEST = 2046;
    public const int CLAN_BATTLE_LIST_ANSWER = 2047;
    public const int CLAN_SETTINGS_REQUEST = 2048;
    public const int CLAN_SETTINGS_ANSWER = 2049;
    public const int CLAN_APPROVE_DESCRIPTION_REQUEST = 2050;
    public const int CLAN_APPROVE_DESCRIPTION_ANSWER = 2051;
    public const int CLAN_TAKE_BONUS_REQUEST = 2052;
    public const int CLAN_CALL_COUNT_NOTIFICATION = 2053;
    public const int CLAN_CHANGE_LEADER_REQUEST = 2054;
    public const int CLAN_CHANGE_LEADER_ANSWER = 2055;
    public const int CLAN_CALLER_RANK_REQUEST = 2056;
    public const int CLAN_CALLER_RANK_ANSWER = 2057;
    public const int CLAN_RESOURCES_SPREAD_NOTIFICATION = 2058;
    public const int CLAN_HISTORY_REQUEST = 2059;
    public const int CLAN_HISTORY_ANSWER = 2060;
    public const int CLAN_RIGHTS_UPDATE_NOTIFICATION = 2061;
    public const int CLAN_CHANGE_LEADER_NOTIFICATION = 2062;
    public const int CLAN_HISTORY_NOTIFICATION = 2063;
    public const int CLAN_CHANGE_NAME_REQUEST = 2064;
    public const int CLAN_CHANGE_NAME_ANSWER = 2065;
    public const int CLAN_CHANGE_EMBLEM_REQUEST = 2066;
    public const int CLAN_CHANGE_EMBLEM_ANSWER = 2067;
    public const int CLAN_ANNOUNCEMENT_REQUEST = 2068;
    public const int CLAN_ANNOUNCEMENT_ANSWER = 2069;
    public const int CLAN_ANNOUNCEMENT_UPDATED = 2070;
    public const int CLAN_APPROVE_ANNOUNCEMENT_REQUEST = 2071;
    public const int CLAN_APPROVE_ANNOUNCEMENT_ANSWER = 2072;

    /// <summary>
    /// The end and prize notifications come before the pairs, and the clan prize follows later at
    /// 2208. The skill point pairs, 2209 to 2212, share this run although SET_SKILL_POINTS is 1008.
    /// Joining a tournament is numbered with the missions, at 2607.
    /// </summary>
    public const int TOURNAMENT_END_NOTIFICATION = 2200;
    public const int TOURNAMENT_PRIZE_NOTIFICATION = 2201;
    public const int TOURNAMENT_INFO_REQUEST = 2202;
    public const int TOURNAMENT_INFO_ANSWER = 2203;
    public const int TOURNAMENT_STANDINGS_REQUEST = 2204;
    public const int TOURNAMENT_STANDINGS_ANSWER = 2205;
    public const int TOURNAMENT_HALL_OF_FAME_REQUEST = 2206;
    public const int TOURNAMENT_HALL_OF_FAME_ANSWER = 2207;
    public const int TOURNAMENT_CLAN_PRIZE_NOTIFICATION = 2208;
    public const int SKILL_POINTS_SPEND_REQUEST = 2209;
    public const int SKILL_POINTS_SPEND_ANSWER = 2210;
    public const int SKILL_POINTS_RESET_REQUEST = 2211;
    public const int SKILL_POINTS_RESET_ANSWER = 2212;

    /// <summary>
    /// These types cover prizes, standings and the matching list. Adding to the matching, removing
    /// from it and inviting to a battle are in a second skirmish range, 2618 to 2629.
    /// </summary>
    public const int SKIRMISH_PRIZE_NOTIFICATION = 2250;
    public const int SKIRMISH_INFO_REQUEST = 2251;
    public const int SKIRMISH_INFO_ANSWER = 2252;
    public const int SKIRMISH_STANDINGS_REQUEST = 2253;
    public const int SKIRMISH_STANDINGS_ANSWER = 2254;
    public const int SKIRMISH_END_NOTIFICATION = 2255;
    public const int SKIRMISH_MATCHING_LIST_REQUEST = 2256;
    public const int SKIRMISH_MATCHING_LIST_ANSWER = 2257;

    /// <summary>
    /// The first pair is named CONFIRM and ANSWER, so a search for requests by suffix misses 2300.
    /// The bonus notification at 2304 then moves the region and switcher requests to odd numbers,
    /// 2305 and 2307.
    /// </summary>
    public const int WORLD_WAR_TURN_INFO_CONFIRM = 2300;
    public const int WORLD_WAR_TURN_INFO_ANSWER = 2301;
    public const int WORLD_WAR_TURN_UPDATE_REQUEST = 2302;
    public const int WORLD_WAR_TURN_UPDATE_ANSWER = 2303;
    public const int WORLD_WAR_TURN_BONUS_NOTIFICATION = 2304;
    public const int WORLD_WAR_REGION_INFO_REQUEST = 2305;
    public const int WORLD_WAR_REGION_INFO_ANSWER = 2306;
    public const int WORLD_WAR_BATTLE_TYPE_SWITCHER_REQUEST = 2307;
    public const int WORLD_WAR_BATTLE_TYPE_SWITCHER_ANSWER = 2308;

    /// <summary>
    /// LotteryRequest, LotteryAnswer, LotteryPrizeRequest and LotteryPrizeAnswer carry 2400 to 2403
    /// in this order. Gift boxes, crates and advertising types share the rest of the run, so a
    /// range from 2400 to 2416 is wider than the lottery.
    /// </summary>
    public const int LOTTERY_REQUEST = 2400;
    public const int LOTTERY_ANSWER = 2401;
    public const int LOTTERY_PRIZE_REQUEST = 2402;
    public const int LOTTERY_PRIZE_ANSWER = 2403;
    public const int GIFT_BOX_NOTIFICATION = 2404;
    public const int CRATE_NOTIFICATION = 2405;
    /// <summary>
    /// No CRATE_ANSWER goes with this request. The next number, 2407, is the request for crate
    /// wins, which is answered by 2408.
    /// </summary>
    public const int CRATE_REQUEST = 2406;
    public const int CRATE_WINS_REQUEST = 2407;
    public const int CRATE_WINS_ANSWER = 2408;
    public const int REWARD_NOTIFICATION = 2409;
    public const int GIFT_BOX_ADS = 2410;
    public const int GIFT_BOX_ADS_RESULT = 2411;
    public const int GIFT_BOX_SIMPLE = 2412;
    public const int ADS_TO_PREPARE = 2413;
    public const int ADS_IS_READY = 2414;
    public const int CRATE_DATE_REWIND_REQUEST = 2415;
    public const int CRATE_DATE_REWIND_ANSWER = 2416;

    public const int PVE_BATTLE_POINTS = 2500;
    public const int PVP_BATTLE_POINTS = 2501;

    public const int MISSION_RESULT_NOTIFICATION = 2550;

    public const int FIRST_MISSION_COMPLETED_REQUEST = 2590;

    /// <summary>
    /// The message classes put the words in another order, JoinToPvEMissionRequest for 2600 and
    /// JoinToPvPMissionAnswer for 2603, so they are matched to these names by number.
    /// REPLAY_PVE_MISSION_REQUEST at 2606 has no answer constant, and 2607 already starts the
    /// tournament pair.
    /// </summary>
    public const int JOIN_PVE_MISSION_REQUEST = 2600;
    public const int JOIN_PVE_MISSION_ANSWER = 2601;
    public const int JOIN_PVP_MISSION_REQUEST = 2602;
    public const int JOIN_PVP_MISSION_ANSWER = 2603;
    public const int JOIN_PVP_PLAYERS_REQUEST = 2604;
    public const int JOIN_PVP_PLAYERS_ANSWER = 2605;
    public const int REPLAY_PVE_MISSION_REQUEST = 2606;
    public const int JOIN_TOURNAMENT_REQUEST = 2607;
    public const int JOIN_TOURNAMENT_ANSWER = 2608;

    /// <summary>
    /// An invitation runs through request 2610, its answer 2611 and a separate INVITE type, 2612.
    /// Confirming, 2613, has no answer constant, while cancelling has a pair, 2614 and 2615, and a
    /// further CANCEL type at 2616.
    /// </summary>
    public const int TRAINING_BATTLE_INVITE_REQUEST = 2610;
    public const int TRAINING_BATTLE_INVITE_ANSWER = 2611;
    public const int TRAINING_BATTLE_INVITE = 2612;
    public const int TRAINING_BATTLE_CONFIRM_REQUEST = 2613;
    public const int TRAINING_BATTLE_CANCEL_REQUEST = 2614;
    public const int TRAINING_BATTLE_CANCEL_ANSWER = 2615;
    public const int TRAINING_BATTLE_CANCEL = 2616;
    public const int TRAINING_BATTLE_REFUSE = 2617;
    /// <summary>
    /// Adding to the skirmish matching fills the two numbers between the training and skirmish
    /// invitations. Removing from it is ten higher, 2628 and 2629, behind the skirmish invitations.
    /// </summary>
    public const int SKIRMISH_MATCHING_ADD_REQUEST = 2618;
    public const int SKIRMISH_MATCHING_ADD_ANSWER = 2619;
    /// <summary>
    /// Same order as the training invitations plus 10, from 2620 against 2610 up to the refusal,
    /// 2627 against 2617.
    /// </summary>
    public const int SKIRMISH_BATTLE_INVITE_REQUEST = 2620;
    public const int SKIRMISH_BATTLE_INVITE_ANSWER = 2621;
    public const int SKIRMISH_BATTLE_INVITE = 2622;
    public const int SKIRMISH_BATTLE_CONFIRM_REQUEST = 2623;
    public const int SKIRMISH_BATTLE_CANCEL_REQUEST = 2624;
    public const int SKIRMISH_BATTLE_CANCEL_ANSWER = 2625;
    public const int SKIRMISH_BATTLE_CANCEL = 2626;
    public const int SKIRMISH_BATTLE_REFUSE = 2627;
    public const int SKIRMISH_MATCHING_REMOVE_REQUEST = 2628;
    public const int SKIRMISH_MATCHING_REMOVE_ANSWER = 2629;
    /// <summary>
    /// Follows the training invitations plus 20 up to CANCEL, 2636 against 2616. There the likeness
    /// ends: 2637 is a confirmation where the other two groups have a refusal, so the offset must
    /// not be used for that type.
    /// </summary>
    public const int WW_2X2_INVITE_REQUEST = 2630;
    public const int WW_2X2_INVITE_ANSWER = 2631;
    public const int WW_2X2_INVITE = 2632;
    public const int WW_2X2_CONFIRM_REQUEST = 2633;
    public const int WW_2X2_CANCEL_REQUEST = 2634;
    public const int WW_2X2_CANCEL_ANSWER = 2635;
    public const int WW_2X2_CANCEL = 2636;
    public const int WW_2X2_CONFIRM = 2637;
    public const int WW_2X2_CANCEL_MATCHING_REQUEST = 2638;
    public const int WW_2X2_CANCEL_MATCHING_ANSWER = 2639;
    /// <summary>
    /// The request, its answer and the notification take 2640 to 2642, and
    /// JoinToMissionCancellationNotification carries the last. Cancelling a tournament has its own
    /// pair with no notification constant behind it.
    /// </summary>
    public const int CANCEL_JOIN_MISSION_REQUEST = 2640;
    public const int CANCEL_JOIN_MISSION_ANSWER = 2641;
    public const int CANCEL_JOIN_MISSION_NOTIFICATION = 2642;
    public const int CANCEL_JOIN_TOURNAMENT_REQUEST = 2643;
    public const int CANCEL_JOIN_TOURNAMENT_ANSWER = 2644;

    public const int TOURNAMENT_MATCHING_MISSED = 2650;

    /// <summary>
    /// Carried by MatchingIsFinished, which adds the start time. It sits directly below
    /// GO_TO_BATTLE_NOTIFICATION, 2660, but is a type of its own.
    /// </summary>
    public const int MATCHING_IS_FINISHED = 2659;
    public const int GO_TO_BATTLE_NOTIFICATION = 2660;

    public const int GO_TO_BATTLE_PROPOSAL = 2680;
    public const int GO_TO_BATTLE_CONFIRMATION = 2681;

    public const int BUY_EPISODE_UNLOCK_REQUEST = 2690;
    public const int BUY_EPISODE_UNLOCK_ANSWER = 2691;

    /// <summary>
    /// Not the same as GO_TO_BATTLE_NOTIFICATION, 2660. The names differ by the CLIENT prefix
    /// alone, so the two are easily mixed up when a handler is added.
    /// </summary>
    public const int CLIENT_GO_TO_BATTLE_NOTIFICATION = 2700;

    public const int READY_TO_BATTLE_REQUEST = 2710;
    public const int READY_TO_BATTLE_ANSWER = 2711;

    public const int ACTION_EVENT_END_NOTIFICATION = 2800;
    public const int ACTION_EVENT_REWARD_NOTIFICATION = 2801;
    public const int ACTION_EVENT_PROFILE_UPDATE = 2802;

    /// <summary>
    /// The configuration has an update at 2902 and a request at 2909, which are far apart and have
    /// no SUPPLY_CONFIGURATION_ANSWER between them. The box, debug and advertising pairs have even
    /// requests: 2900, 2904 and 2906.
    /// </summary>
    public const int SUPPLY_BOX_REQUEST = 2900;
    public const int SUPPLY_BOX_ANSWER = 2901;
    public const int SUPPLY_CONFIGURATION_UPDATE = 2902;
    public const int BOX_REWARD = 2903;
    public const int SUPPLY_DEBUG_REQUEST = 2904;
    public const int SUPPLY_DEBUG_ANSWER = 2905;
    public const int SUPPLY_ADS_REQUEST = 2906;
    public const int SUPPLY_ADS_ANSWER = 2907;
    public const int ADS_AVAILABILITY_UPDATE = 2908;
    public const int SUPPLY_CONFIGURATION_REQUEST = 2909;

    /// <summary>
    /// The battle types begin here, after a jump from 2909. LoginToBattleAnswer carries 5001 and
    /// brings a session id of its own, as LoginAnswer does for type 11.
    /// </summary>
    public const int LOGIN_TO_BATTLE_REQUEST = 5000;
    public const int LOGIN_TO_BATTLE_ANSWER = 5001;

    public const int NEW_BATTLE_SIDE_CONNECTED_NOTIFICATION = 5010;

    public const int START_BATTLE_NOTIFICATION = 5040;

    public const int CLIENT_READY_TO_PLAY = 5050;
    public const int APPOINT_BATTLE_START = 5051;

    public const int NO_BATTLE_SERVICE_AVAILABLE = 5080;
    public const int BATTLE_COULD_NOT_BE_STARTED = 5081;
    public const int START_BATTLE_CANCELLED_NOTIFICATION = 5082;

    public const int BATTLE_SESSION_RESTORE_REQUEST = 5090;
    public const int BATTLE_SESSION_RESTORE_ANSWER = 5091;

    public const int BATTLE_FINISH_NOTIFICATION = 5100;
    public const int BATTLE_LOGOUT_REQUEST = 5101;

    /// <summary>
    /// The request is followed by a notification, 5151, and not by a constant named as an answer.
    /// </summary>
    public const int BATTLE_LOADING_REQUEST = 5150;
    public const int BATTLE_LOADING_NOTIFICATION = 5151;

    /// <summary>
    /// Separate from COMPLEX_MESSAGE, 0, and below BATTLE_AI_COMMAND_TYPE_MIN, so a test against
    /// the command range leaves it out.
    /// </summary>
    public const int COMPLEX_BATTLE_MESSAGE = 5200;

    /// <summary>
    /// 5300 is also the value of BATTLE_AI_COMMAND_TYPE_MIN. This constant has to stay declared
    /// before that one for GetName(5300) to give the order's name. Orders to units run on from here
    /// to 5312.
    /// </summary>
    public const int BATTLE_AI_COMMAND_UNITS_MOVE = 5300;
    public const int BATTLE_AI_COMMAND_UNITS_STOP = 5301;
    public const int BATTLE_AI_COMMAND_UNITS_SPEC = 5302;
    public const int BATTLE_AI_COMMAND_UNITS_PATROL_TARGETING = 5303;
    public const int BATTLE_AI_COMMAND_UNITS_HOLD_POSITION = 5304;
    public const int BATTLE_AI_COMMAND_UNITS_MINE_LAY = 5305;
    public const int BATTLE_AI_COMMAND_UNIT_BOMBERS_TARGETING = 5306;
    public const int BATTLE_AI_COMMAND_UNITS_BOMBARD = 5307;
    public const int BATTLE_AI_COMMAND_FIGHTERS_GUARD = 5308;
    public const int BATTLE_AI_COMMAND_AIRCRAFT_REBASE = 5309;
    public const int BATTLE_AI_COMMAND_UNITS_PSIONIC = 5310;
    public const int BATTLE_AI_COMMAND_UNITS_MINE_SWEEP = 5311;
    public const int BATTLE_AI_COMMAND_UNITS_LOADING = 5312;

    /// <summary>
    /// Orders to buildings start a new hundred within the same command range, 5400 to 5406, after
    /// the unit orders at 5300 and before the other orders at 5500.
    /// </summary>
    public const int BATTLE_AI_COMMAND_BUILDING_SET = 5400;
    public const int BATTLE_AI_COMMAND_BUILDING_REMOVE = 5401;
    public const int BATTLE_AI_COMMAND_BUILDING_REPAIR = 5402;
    public const int BATTLE_AI_COMMAND_BUILDING_RALLY_POINTS = 5403;
    public const int BATTLE_AI_COMMAND_BUILDING_UPGRADE = 5404;
    public const int BATTLE_AI_COMMAND_BUILDING_BUY_UNIT = 5405;
    public const int BATTLE_AI_COMMAND_BUILDING_CANCEL_BUY_UNIT = 5406;

    public const int BATTLE_AI_COMMAND_IMPLOSION = 5500;
    public const int BATTLE_AI_COMMAND_NUCLEAR_LAUNCH = 5501;
    public const int BATTLE_AI_COMMAND_BONUS_CHEST = 5502;
    public const int BATTLE_AI_COMMAND_BOOST = 5503;
    public const int BATTLE_AI_COMMAND_SQUAD = 5504;

    /// <summary>
    /// Stands two above BATTLE_AI_COMMAND_SQUAD, since 5505 is not declared. Buying a boost is a
    /// different type from BATTLE_AI_COMMAND_BOOST, 5503.
    /// </summary>
    public const int BATTLE_AI_COMMAND_BOOST_BUY = 5506;

    /// <summary>
    /// Chat and voice inside a battle are numbered as commands, so they pass a test for the range
    /// 5300 to 5799, unlike the chat types between 1301 and 1492.
    /// </summary>
    public const int BATTLE_AI_COMMAND_CHAT_MESSAGE_SEND = 5540;
    public const int BATTLE_AI_COMMAND_CHAT_MESSAGE_CLOSE_SEND = 5541;
    public const int BATTLE_AI_COMMAND_CHAT_VOICE_SEND = 5542;
    public const int BATTLE_AI_COMMAND_VOICE_REPORT_RESULT = 5543;

    public const int BATTLE_AI_COMMAND_BATTLE_RESUME = 5550;
    public const int BATTLE_AI_COMMAND_TUTORIAL_FINISHED = 5551;

    public const int BATTLE_AI_COMMAND_SURRENDER = 5560;
    public const int BATTLE_AI_COMMAND_WIN_PVE = 5561;
    public const int BATTLE_AI_COMMAND_WIN_PVP = 5562;

    /// <summary>
    /// Checks and synchronisation types lie within the command range as well. Code that selects by
    /// range therefore meets these beside the players' orders and has to tell them apart by number,
    /// for example 5703 and 5704, the CRC request and its answer.
    /// </summary>
    public const int BATTLE_AI_COMMAND_NOT_VALID = 5700;
    public const int BATTLE_AI_COMMAND_CRC = 5701;
    public const int BATTLE_AI_COMMAND_VERIFY = 5702;
    public const int BATTLE_AI_COMMAND_CRC_REQUEST = 5703;
    public const int BATTLE_AI_COMMAND_CRC_ANSWER = 5704;
    public const int BATTLE_AI_COMMAND_EXECUTION_LAGS = 5705;
    public const int BATTLE_AI_COMMAND_SYNC_TEST = 5706;
    public const int BATTLE_AI_COMMAND_TRANSPORT_LOAD = 5707;

    /// <summary>
    /// Lies inside the command range although its name lacks the BATTLE_AI_COMMAND prefix, so a
    /// choice by range includes it and a choice by name does not.
    /// </summary>
    public const int INVALID_BATTLE_SIDE = 5790;

    // Behind the orders, so that 5300 is named by the first order.
    public const int BATTLE_AI_COMMAND_TYPE_MIN = 5300;
    /// <summary>
    /// Upper end of the command range, above the highest message constant in it, 5790. Types such
    /// as 5301 and 5790 fall between the bounds, while 5200 and 6000 fall outside. A command
    /// numbered above 5799 would need this bound raised, and 6000 is already taken.
    /// </summary>
    public const int BATTLE_AI_COMMAND_TYPE_MAX = 5799;

    public const int INDULGE_POPUP_ACK = 6000;
    public const int INDULGE_POPUP_PUSH = 6001;

    public const int PALLON_CHECK_BALANCE_REQUEST = 6050;
    public const int PALLON_CHECK_BALANCE_ANSWER = 6051;
    /// <summary>
    /// Stands between two pairs and so moves the later requests to odd numbers, 6053 and 6055. It
    /// is far from the other SET types, which run from 1000 to 1013.
    /// </summary>
    public const int SET_TICKET = 6052;
    public const int PALLON_PAY_REQUEST = 6053;
    public const int PALLON_PAY_ANSWER = 6054;
    public const int REDEEM_CODE_REQUEST = 6055;
    public const int REDEEM_CODE_ANSWER = 6056;

    /// <summary>
    /// Both names end in DATA, so the suffix does not show whether the type is a request, an answer
    /// or a notification.
    /// </summary>
    public const int BATTLEPASS_WEEK_QUEST_DATA = 6100;
    public const int BATTLEPASS_SHOP_BUY_DATA = 6101;

    /// <summary>
    /// A general pair with round numbers well above the subject blocks, following the usual order
    /// of request and then answer.
    /// </summary>
    public const int COMMON_REQUEST = 10000;
    public const int COMMON_ANSWER = 10001;

    /// <summary>
    /// The highest numbers in the class, both for battle records and far from the battle block at
    /// 5000. BATTLE_REPLAY is not one of the replay pair 162 and 163, and AI_COMMANDS_AT_TICK is
    /// outside the command range despite its name.
    /// </summary>
    public const int BATTLE_REPLAY = 32000;
    public const int AI_COMMANDS_AT_TICK = 32001;

    /// <summary>The name and number of a message type for logs, or the bare number when it has no name.</summary>
    public static string GetName(int type) => TextForm.Constant(typeof(MessageTypes), "", type);
}
