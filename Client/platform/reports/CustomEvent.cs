namespace com.stonecrow.vyr.platform;

/// <summary>Ids, parameters and values of the events that features report. The collector knows them as they are spelled here.</summary>
public static class CustomEvent
{
    public const int TRAINNING = 0;
    public const int RADNDOM = 1;
    public const int TOURNAMENT = 2;
    public const int PVE = 3;
    public const int SKIRMISH = 4;
    public const int ROOM = 5;

    public const string panel_splash_event_id = "panel_splash_event_id";
    public const string panel_enter_spalsh = "panel_enter_spalsh";

    public const string panel_notice_event_id = "panel_notice_event_id";
    public const string panel_notice_bg_click = "panel_notice_bg_click";
    public const string panel_notice_close_click = "panel_notice_close_click";

    public const string panel_login_event_id = "panel_login_event_id";
    public const string panel_login_zemmo_click = "panel_login_zemmo_click";
    public const string panel_login_pellum_click = "panel_login_pellum_click";
    public const string panel_login_yk_click = "panel_login_yk_click";
    public const string panel_login_apple_click = "panel_login_apple_click";
    public const string panel_login_agree_click = "panel_login_agree_click";
    public const string panel_login_service_click = "panel_login_service_click";
    public const string panel_login_private_click = "panel_login_private_click";

    public const string newer_guide_event_id = "newer_guide_event_id";
    public const string newer_guide_event_param = "newer_guide_event_param";

    public const string main_ui_panel_event_id = "main_ui_panel_event_id";
    public const string panel_profile_head_click = "panel_profile_head_click";
    public const string panel_profile_name_click = "panel_profile_name_click";
    public const string panel_mail_click = "panel_mail_click";
    public const string panel_setting_click = "panel_setting_click";
    public const string panel_pass_click = "panel_setting_click";
    public const string panel_fight_click = "panel_fight_click";
    public const string panel_click_world_1v1 = "panel_click_world_1v1";
    public const string panel_click_league_matches = "panel_click_league_matches";
    public const string panel_click_cooper_matches = "panel_click_cooper_matches";
    public const string panel_custom_click = "panel_custom_click";
    public const string panel_paiwei_click = "panel_paiwei_click";
    public const string panel_battlepass_click = "panel_battlepass_click";
    public const string panel_store_click = "panel_store_click";
    public const string panel_box_click = "panel_box_click";
    public const string panel_activity_click = "panel_activity_click";
    public const string panel_feedback_click = "panel_feedback_click";
    public const string panel_rank_click = "panel_rank_click";
    public const string panel_chat_click = "panel_chat_click";
    public const string panel_technologyy_click = "panel_technologyy_click";
    public const string panel_ready_battle_click = "panel_ready_battle_click";
    public const string panel_clan_click = "panel_clan_click";
    public const string panel_storehouse_click = "panel_storehouse_click";
    public const string panel_task_click = "panel_task_click";
    public const string panel_tactics_click = "panel_tactics_click";
    public const string panel_active_click = "panel_active_click";
    public const string panel_data_click = "panel_data_click";
    public const string panel_friend_click = "panel_friend_click";
    public const string panel_money_charge_click = "panel_money_charge_click";

    public const string panel_self_profile_baseinfo_event_id = "panel_self_profile_baseinfo_event_id";

    public const string panel_other_profile_baseinfo_event_id = "panel_other_profile_baseinfo_event_id";
    public const string panel_base_info_tab_click = "panel_base_info_tab_click";
    public const string panel_rule_click = "panel_rule_click";
    public const string panel_rule_close_click = "panel_rule_close_click";
    public const string panel_head_click = "panel_head_click";
    public const string panel_waiguantanchuan_head_click = "panel_waiguantanchuang_head_click";
    public const string panel_head_switch_click = "panel_headframe_switch_click";
    public const string panel_waiguantanchuan_headframe_click = "panel_waiguantanchuan_headframe_click";
    public const string panel_change_name_click = "panel_change_name_click";
    public const string panel_change_name_sure_click = "panel_change_name_sure_click";
    public const string panel_change_name_close_click = "panel_change_name_close_click";
    public const string panel_name_copy_click = "panel_name_copy_click";
    public const string panel_sign_modify_click = "panel_sign_modify_click";
    public const string panel_medal_show_click = "panel_medal_show_click";
    public const string panel_medal_click = "panel_medal_click";
    public const string panel_private_chat_click = "panel_private_chat_click";

    public const string panel_second_profile_event_id = "panel_second_profile_event_id";
    public const string panel_second_profile_tab_click = "panel_second_profile_tab_click";
    public const string panel_switch_fration_click = "panel_switch_fration_click";

    public const string panel_self_achivement_event_id = "panel_self_achivement_event_id";
    public const string panel_achivement_tab_click = "panel_achivement_tab_click";
    public const string panel_any_achivement_click = "panel_any_achivement_click";

    public const string panel_battle_history_event_id = "panel_battle_history_event_id";
    public const string panel_battle_history_tab_click = "panel_battle_history_tab_click";
    public const string panel_any_battle_click = "panel_any_battle_click";

    public const string panel_self_battle_info_event_id = "panel_battle_info_event_id";

    public const string panel_other_battle_info_event_id = "panel_battle_info_event_id";
    public const string panel_battle_info_tab_click = "panel_battle_info_tab_click";
    public const string panel_world_info_click = "panel_world_info_click";
    public const string panel_tour_match_info_click = "panel_tour_match_info_click";
    public const string panel_battle_info_click = "panel_battle_info_click";
    public const string panel_skirmish_info_click = "panel_cooper_match_info_click";
    public const string panel_skill_point_click = "panel_skill_point_click";
    public const string panel_skill_point_info_click = "panel_skill_point_info_click";
    public const string panel_skill_point_add = "panel_skill_point_add";
    public const string panel_skill_point_minus = "panel_skill_point_minus";
    public const string panel_skill_point_use = "panel_skill_point_use";
    public const string panel_reset_skill_point = "panel_reset_skill_point";
    public const string selfmessagetv = "selfmessagetv";

    public const string panel_custom_event_id = "panel_custom_event_id";
    public const string panel_custom_exit_click = "panel_custom_exit_click";
    public const string panel_custom_rule_open_click = "panel_custom_rule_open_click";
    public const string panel_custom_rule_close_click = "panel_custom_rule_close_click";
    public const string panel_change_map_click = "panel_change_map_click";
    public const string panel_robot_tab_click = "panel_robot_tab_click";
    public const string panel_jf_1v1_tab_click = "panel_jf_1v1_tab_click";
    public const string panel_zl_1v1_tab_click = "panel_zl_1v1_tab_click";
    public const string panel_yx_1v1_tab_click = "panel_yx_1v1_tab_click";
    public const string panel_jf_2v2_tab_click = "panel_jf_2v2_tab_click";
    public const string panel_map_select_click = "panel_map_select_click";
    public const string panel_close_change_map_click = "panel_close_change_map_click";
    public const string panel_open_chat_click = "panel_open_chat_click";
    public const string panel_kj_message_click = "panel_kj_message_click";
    public const string panel_send_kj_message = "panel_send_kj_message";
    public const string panel_change_seat_click = "panel_change_seat_click";
    public const string panel_accept_change_seat_click = "panel_change_seat_click";
    public const string panel_refuse_change_seat_click = "panel_refuse_change_seat_click";
    public const string panel_sure_remove_player_click = "panel_sure_remove_player_click";
    public const string panel_ready_prepare_click = "panel_ready_prepare_click";
    public const string panel_cancel_prepare_click = "panel_camce_prepare_click";
    public const string panel_start_game_click = "panel_start_game_click";
    public const string panel_friend_tab_click = "panel_friend_tab_click";
    public const string panel_clan_tab_click = "panel_clan_tab_click";
    public const string panel_latest_tab_click = "panel_latest_tab_click";
    public const string panel_near_tab_click = "panel_near_tab_click";
    public const string panel_invite_player_click = "panel_invite_player_click";
    public const string panel_join_in_rightchat_invite = "panel_join_in_rightchat_invite";
    public const string recruit = "recruit";
    public const string clickjoin = "clickjoin";
    public const string joingame = "joingame";
    public const string battlesurrender = "battlesurrender";

    public const string panel_battle_pass_reward_click_event_id = "panel_battle_pass_reward_click_event_id";
    public const string panel_battle_pass_reward_tab_click = "panel_battle_pass_reward_tab_click";
    public const string panel_battle_pass_reward_preview_click = "panel_battle_pass_reward_preview_click";
    public const string panel_battle_pass_reward_click = "panel_battle_pass_reward_click";
    public const string panel_battle_pass_level_up_click = "panel_battle_pass_level_up_click";
    public const string panel_buy_advanced_battle_pass_click = "panel_buy_advanced_battle_pass_click";
    public const string panel_sure_buy_advanced_battle_pass_click = "panel_sure_buy_advanced_battle_pass_click";
    public const string panel_cancel_buy_advanced_battle_pass_click = "panel_cancel_buy_advanced_battle_pass_click";
    public const string panel_buy_advanced_battle_pass_plus_click = "panel_buy_advanced_battle_pass_plus_click";
    public const string panel_sure_buy_advanced_battle_pass_plus_click = "panel_sure_buy_advanced_battle_pass_plus_click";
    public const string panel_cancel_buy_advanced_battle_pass_plus_click = "panel_cancel_buy_advanced_battle_pass_plus_click";
    public const string panel_buy_battle_pass_level_click = "panel_buy_battle_pass_level_click";
    public const string panel_change_buy_battle_pass_level_click = "panel_change_buy_battle_pass_level_click";
    public const string panel_sure_buy_battle_pass_level_click = "panel_sure_buy_battle_pass_level_click";
    public const string panel_cancel_buy_battle_pass_level_click = "panel_cancel_buy_battle_pass_level_click";

    public const string panel_battle_pass_task_click_event_id = "panel_battle_pass_task_click_event_id";
    public const string panel_battle_pass_task_tab_click = "panel_battle_pass_task_tab_click";
    public const string panel_battle_pass_daily_task_tab_click = "panel_battle_pass_daily_task_tab_click";
    public const string panel_battle_pass_daily_task_item_click = "panel_battle_pass_daily_task_item_click";
    public const string panel_finish_task_by_task_card = "panel_finish_task_by_task_card";
    public const string panel_sure_use_task_card = "panel_sure_use_task_card";
    public const string panel_cancel_use_task_card = "panel_cancel_use_task_card";
    public const string panel_refresh_daily_task = "panel_refresh_daily_task";
    public const string panel_sure_refresh_daily_task = "panel_sure_refresh_daily_task";
    public const string panel_cancel_refresh_daily_task = "panel_cancel_refresh_daily_task";
    public const string panel_get_task_reward = "panel_get_task_reward";
    public const string panel_battle_pass_weekly_task_tab_click = "panel_battle_pass_weekly_task_tab_click";
    public const string panel_battle_pass_weekly_task_item_click = "panel_battle_pass_weekly_task_item_click";
    public const string panel_refresh_weekly_task = "panel_refresh_daily_task";
    public const string panel_sure_refresh_weekly_task = "panel_sure_refresh_weekly_task";
    public const string panel_cancel_refresh_weekly_task = "panel_cancel_refresh_weekly_task";

    public const string panel_battle_pass_shop_click_event_id = "panel_battle_pass_shop_click_event_id";
    public const string panel_see_exchange_window_click = "panel_see_exchange_window_click";
    public const string panel_click_wp_preview_click = "panel_click_wp_preview_click";
    public const string panel_exchange_wp_click = "panel_exchange_wp_click";
    public const string panel_sure_exchange_wp = "panel_sure_exchange_wp";
    public const string panel_cancel_exchange_wp = "panel_cancel_exchange_wp";

    public const string panel_exit_battle_pass_event_id = "panel_exit_battle_pass_event_id";
    public const string panel_exit_battle_pass = "panel_exit_battle_pass";

    public const string panel_activity_event_id = "panel_activity_event_id";
    public const string panel_tab_click = "panel_tab_click";
    public const string panel_sign_window = "panel_sign_window";

    public const string panel_sv_day_event_id = "panel_sv_day_event_id";
    public const string panel_sign_icon_click = "panel_sign_icon_click";
    public const string panel_sign_reward_close_click = "panel_sign_reward_close_click";
    public const string panel_sign_close_click = "panel_sign_reward_close_click";
    public const string panel_wholepoint_login_tab_click = "panel_wholepoint_login_tab_click";
    public const string panel_daily_sign_click_enter = "panel_daily_sign_click_enter";

    public const string panel_wholepoint_event_id = "panel_activity_event_id";
    public const string panel_wholepoint_prop_long_press_click = "panel_wholepoint_prop_long_press_click";
    public const string panel_wholepoint_getbtn_click = "panel_wholepoint_getbtn_click";

    public const string panel_avtive_event_id = "panel_activity_event_id";
    public const string panel_avtive_rule_click = "panel_avtive_rule_click";
    public const string panel_avtive_rule_clocse_click = "panel_avtive_rule_clocse_click";
    public const string panel_avtive_long_press_box = "panel_avtive_long_press_box";
    public const string panel_avtive_click_box = "panel_avtive_click_box";
    public const string panel_avtive_click_task = "panel_avtive_click_task";

    public const string panel_ready_battle_event_id = "panel_ready_battle_event_id";
    public const string panel_ready_battle_rule_click = "panel_ready_battle_rule_click";
    public const string panel_ready_battle_rule_close_click = "panel_ready_battle_rule_close_click";
    public const string panel_click_skill_card_icon = "panel_click_skill_card_icon";
    public const string panel_add_slill_card_1 = "panel_add_slill_card_1";
    public const string panel_add_slill_card_10 = "panel_add_slill_card_10";
    public const string panel_custom_plan_btn_click = "panel_custom_plan_btn_click";
    public const string panel_custom_plan_close_click = "panel_custom_plan_close_click";
    public const string panel_change_first_plan_name_click = "panel_change_first_plan_name_click";
    public const string panel_first_plan_use_click = "panel_first_plan_use_click";
    public const string panel_change_second_plan_name_click = "panel_change_second_plan_name_click";
    public const string panel_second_plan_use_click = "panel_second_plan_use_click";
    public const string panel_selected_plan_gird_click = "panel_selected_plan_gird_click";
    public const string panel_modify_plan_click = "panel_modify_plan_click";
    public const string panel_sure_modify_plan_click = "panel_sure_modify_plan_click";
    public const string panel_cancel_modify_plan_click = "panel_cancel_modify_plan_click";
    public const string panel_recommend_plan_click = "panel_recommend_plan_click";
    public const string panel_recommend_plan_close_click = "panel_recommend_plan_close_click";
    public const string panel_use_recommend_plan = "panel_recommend_plan_close_click";
    public const string panel_recory_plan_click = "panel_recory_plan_click";

    public const string panel_ready_battle_fight_event_id = "panel_ready_battle_fight_event_id";
    public const string panel_skill_card_use_enter_click = "panel_skill_card_use_enter_click";
    public const string panel_skill_card_use_enter_long_click = "panel_skill_card_use_enter_long_click";
    public const string panel_skill_card_use_click = "panel_skill_card_use_click";
    public const string panel_skill_card_use_long_click = "panel_skill_card_use_long_click";

    public const string panel_chat_event_id = "panel_chat_event_id";
    public const string panel_exit_chat_click = "panel_exit_chat_click";
    public const string panel_chat_general_click = "panel_chat_general_click";
    public const string panel_search_input_click = "panel_search_input_click";
    public const string panel_search_btn_click = "panel_search_btn_click";
    public const string panel_clan_shen_qing_in_chat = "panel_clan_shen_qing_in_chat";
    public const string panel_avtar_in_chat = "panel_avtar_in_chat";
    public const string panel_private_chat_right_click = "panel_private_chat_right_click";
    public const string panel_see_info_right_click = "panel_see_info_right_click";
    public const string panel_invite_pk_right_click = "panel_invite_pk_right_click";
    public const string panel_mute_right_click = "panel_mute_right_click";
    public const string panel_report_right_click = "panel_report_right_click";
    public const string panel_msg_input_click = "panel_msg_input_click";
    public const string panel_msg_send_click = "panel_msg_send_click";

    public const string panel_talent_event_id = "panel_talent_event_id";
    public const string panel_exit_talent = "panel_exit_talent";
    public const string panel_see_help_info = "panel_see_help_info";
    public const string panel_close_see_help_info = "panel_close_see_help_info";
    public const string panel_unit_tab_click = "panel_unit_tab_click";
    public const string panel_building_tab_click = "panel_building_tab_click";
    public const string open_big_scale_model = "open_big_scale_model";
    public const string close_big_scale_model = "close_big_scale_model";
    public const string slide_in_big_scale_model = "slide_in_big_scale_model";
    public const string switch_tab_in_big_scale_model = "switch_tab_in_big_scale_model";
    public const string open_talent_custom_plan_window = "open_talent_custom_plan_window";
    public const string see_talent_custom_plan_talent_tab = "see_talent_custom_plan_talent_tab";
    public const string use_talent_custom_plan = "use_talent_custom_plan";
    public const string unlock_new_talent_custom_plan_item = "unlock_new_talent_custom_plan_item";
    public const string modify_talent_custom_plan_name = "modify_talent_custom_plan_name";
    public const string see_recommended_plan_tab = "see_recommended_plan_tab";
    public const string choose_use_recommended_plan = "choose_use_recommended_plan";
    public const string choose_replace_talent_custom_plan = "choose_replace_talent_custom_plan";
    public const string sure_replace_custom_plan = "sure_replace_custom_plan";
    public const string sure_reset_talent_point = "sure_reset_talent_point";
    public const string select_talent_item = "select_talent_item";
    public const string click_icon_add_talent_piont = "click_add_talent_piont";
    public const string click_add_icon_add_talent_piont = "click_add_icon_add_talent_piont";
    public const string click_minus_icon_add_talent_piont = "click_minus_icon_add_talent_piont";
    public const string see_unit_build_property = "see_unit_build_property";
    public const string see_unit_life_explain = "see_unit_life_explain";
    public const string see_unit_armour_explain = "see_unit_armour_explain";
    public const string see_unit_speed_explain = "see_unit_speed_explain";
    public const string see_unit_horizons_explain = "see_unit_horizons_explain";
    public const string see_unit_resource_cost_explain = "see_unit_resource_cost_explain";
    public const string see_unit_time_explain = "see_unit_time_explain";
    public const string open_unit_weapon_explain = "open_unit_weapon_explain";
    public const string see_unit_weapon_property_explain = "see_unit_weapon_property_explain";
    public const string see_building_power_cost_explain = "see_building_power_cost_explain";
    public const string see_building_resource_cost_explain = "see_building_resource_cost_explain";
    public const string see_building_time_explain = "see_building_time_explain";
    public const string see_building_size_explain = "see_building_size_explain";
    public const string see_building_life_explain = "see_building_life_explain";
    public const string see_building_armour_explain = "see_building_armour_explain";
    public const string see_building_resource_product_explain = "see_building_product_explain";
    public const string see_building_power_product_explain = "see_building_product_explain";
    public const string see_building_command_point_product_explain = "see_building_command_point_product_explain";
    public const string see_building_build_radius_product_explain = "see_building_build_radius_product_explain";
    public const string open_building_weapon_info = "open_building_weapon_info";
    public const string see_building_weapoon_property_explain = "see_building_weapoon_property_explain";

    public const string panel_store_event_id = "panel_store_event_id";
    public const string open_feel_card_tab = "open_feel_card_tab";
    public const string open_appearance_tab = "open_appearance_tab";

    public const string panel_store_feel_card_tab_event_id = "panel_store_feel_card_tab_event_id";

    public const string panel_store_appearance_tab_event_id = "panel_store_appearance_tab_event_id";
    public const string change_order_style = "change_order_style";
    public const string change_saixuan_style = "change_saixuan_style";
    public const string panel_equipment_is_equip = "panel_equipment_is_equip";
    public const string select_prop = "select_prop";

    public const string achivement_event_id = "EVEVT_Achievement_Click";
    public const string achivement_event_param = "achievement_id";

    public const string task_event_id = "EVEVT_OnTaskClick";
    public const string task_event_param = "task_id";

    public const string delegate_event_id = "EVEVT_OnDelegateClick";
    public const string delegate_event_param = "delegate_id";
    public const string yes = "yes";
    public const string no = "no";
    public const string lockState = "lockState";
    public const string locked = "locked";
    public const string unlocked = "unlocked";
    public const string value = "value";
    public const string click_sv_day_sign_item = "click_sv_day_sign_item";
    public const string customPanel = "customPanel";
    public const string mainPanel = "mainPanel";
    public const string profilePanel = "profilePanel";
    public const string unitPoint = "unitPoint";
    public const string buildPoint = "buildPoint";
    public const string currentTelentUnitType = "currentTelentUnitType";
    public const string curretProgameName = "curretProgameName";
    public const string talent_skill = "talent_slill";
    public const string talent_add_point_is_suc = "talent_add_point_is_suc";
    public const string weaponid = "weaponid";
    public const string str = "str";
    public const string IN_MAIN = "IN_MAIN";
    public const string IN_BATTLE = "IN_BATTLE";
    public const string panel_sign_tab_click = "panel_sign_tab_click";
    public const string profileID = "profileID";
    public const string BattleType = "BattleType";
    public const string training = "training";
    public const string world_2v2 = "world_2v2";
    public const string Skirmish = "Skirmish";
    public const string FinishLoadAuditFile = "FinishLoadAuditFile";
    public const string FinishLoadGSFile = "FinishLoadGSFile";
    public const string FinishLoadHotFixFile = "FinishLoadHotFixFile";

    public const string panel_bind_phone_event_id = "panel_bind_phone_event_id";
    public const string panel_bind_phone_start = "panel_bind_phone_start";

    public const string panel_change_phone_event_id = "panel_change_phone_event_id";
    public const string panel_change_phone_start = "panel_change_phone_start";

    public const string panel_cg_event_id = "panel_cg_event_id";
    public const string panel_cg_enter = "panel_cg_enter";
    public const string panel_cg_end = "panel_cg_end";
    public const string panel_cg_normal_end = "panel_cg_normal_end";
    public const string panel_cg_skip_end = "panel_cg_skip_end";
    public const string trevik_game_mail = "trevik_game_mail_vyr";
    public const string mail_get = "1";
    public const string mail_show = "2";
    public const string mail_receive = "3";
    public const string mail_one_collection = "4";
    public const string mail_finish_receive = "5";
    public const string mail_not_receive = "6";
    public const string mail_delete = "7";
    public const string trevik_inviting_battle = "trevik_game_inviting_vyr";
    public const string mail_inviting_get = "1";
    public const string mail_inviting_click = "2";
    public const string godtv = "godtv";
    public const string godtv_click = "click";
    public const string godtv_play1 = "play1";
    public const string godtv_gift = "gift";
    public const string godtv_sure = "sure";
    public const string mytv = "mytv";
    public const string mytv_upload = "upload";
    public const string mytv_play3 = "play3";

    public const string share_event_id = "shareEvent";
    public const string share_target = "target";
    public const string share_sevenDaytarget = "sevenDay";
    public const string share_daytarget = "day";
    public const string share_gift = "gift";
    public const string share_coins = "coins";
    public const string share_invite = "invite";
    public const string share_rank1v1invite = "rank1v1";
    public const string share_rank2v2invite = "rank2v2";
    public const string share_rank3v3invite = "rank3v3";
    public const string share_ai1v1invite = "ai1v1";
    public const string share_ai2v2invite = "ai2v2";
    public const string share_ai3v3invite = "ai3v3";
    public const string share_customize1v1invite = "customize1v1";
    public const string share_customize2v2invite = "customize2v2";
    public const string share_customize3v3invite = "customize3v3";
    public const string share_data = "Data";
    public const string share_selfData = "selfData";
    public const string share_advance = "Advance";
    public const string share_rank = "rank";
    public const string share_mvp = "MVP";
    public const string share_mvp_times = "MVP次数";
    public const string share_result = "result";
    public const string share_battle = "battle";
    public const string share_engagement = "engagement";
    public const string share_local = "local";
    public const string share_save_local = "save_local";
    public const string battle_order = "battleorder";
    public const string battle_input = "battleinput";
    public const string battle_sound = "battlesound";
    public const string voicesystem = "voicesystem";
    public const string debug_gotobattle = "debug_gotobattle";
}
