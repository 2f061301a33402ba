namespace com.stonecrow.vyr.scenes.main;

// Popups that most visits never see: each is made when it is first asked for.
public sealed partial class MainScreen
{
    public GUIMainBattleResult BattleResult => field != null ? field : field = Popup<GUIMainBattleResult, Message>("battle_result");

    public GUIMainProfileBattleReplay BattleReplay => field != null ? field : field = Build<GUIMainProfileBattleReplay>("battle_replay_starter", isShown: true);

    public GUIMainCustomBattleSelectType CustomBattleSelectType => field != null ? field : field = Popup<GUIMainCustomBattleSelectType, PublicProfile>("battle_type_choice");

    public GUIMainTrainingBattleDialog TrainingBattleDialog => field != null ? field : field = Popup<GUIMainTrainingBattleDialog, PublicProfile>("training_offer");

    public GUIMainSkirmishBattleDialog SkirmishBattleDialog => field != null ? field : field = Popup<GUIMainSkirmishBattleDialog, PublicProfile>("skirmish_offer");

    public GUIMain2X2BattleDialog Ww2X2BattleDialog => field != null ? field : field = Popup<GUIMain2X2BattleDialog, PublicProfile>("pair_offer");

    public GUIMainTrainingBattleWaitAnswer TrainingBattleWaitAnswer => field != null ? field : field = Popup<GUIMainTrainingBattleWaitAnswer, TrainingBattleWindowParams>("training_wait");

    public GUIMainSkirmishBattleWaitAnswer SkirmishBattleWaitAnswer => field != null ? field : field = Popup<GUIMainSkirmishBattleWaitAnswer, PublicProfile>("skirmish_wait");

    public GUIMain2X2BattleWaitAnswer Ww2X2BattleWaitAnswer => field != null ? field : field = Popup<GUIMain2X2BattleWaitAnswer, PublicProfile>("pair_wait");

    public GUIMainTrainingBattleIncomeInvite TrainingBattleIncomeInvite => field != null ? field : field = Popup<GUIMainTrainingBattleIncomeInvite, TrainingBattleInvite>("training_invite");

    public GUIMainSkirmishBattleIncomeInvite SkirmishBattleIncomeInvite => field != null ? field : field = Popup<GUIMainSkirmishBattleIncomeInvite, SkirmishBattleInvite>("skirmish_invite");

    public GUIMain2X2BattleIncomeInvite Ww2X2BattleIncomeInvite => field != null ? field : field = Popup<GUIMain2X2BattleIncomeInvite, WorldWar2x2Invite>("pair_invite");

    public GUIMainChangeNameDialog ChangeNameDialog => field != null ? field : field = Popup<GUIMainChangeNameDialog, string>("change_player_name");

    public GUIMainClanChangeNameDialog ClanChangeNameWindow => field != null ? field : field = Popup<GUIMainClanChangeNameDialog, string>("change_clan_name");

    public GUIMainClanSelectNameDialog SelectClanNameDialog => field != null ? field : field = Popup<GUIMainClanSelectNameDialog, string>("clan_name_entry");

    public GUIMainClanInfoChangeDescription ChangeClanDescription => field != null ? field : field = Popup<GUIMainClanInfoChangeDescription, string>("clan_description_entry");

    public GUIMainSettingsEnterPromoWindow EnterPromoWindow => field != null ? field : field = Popup<GUIMainSettingsEnterPromoWindow, string>("code_entry");

    private TWindow Popup<TWindow, TData>(string template)
        where TWindow : GUIPopupWindow<TData>
        where TData : class
    {
        var window = Build<TWindow>(template);
        window.Initiate(WindowManager);
        return window;
    }
}
