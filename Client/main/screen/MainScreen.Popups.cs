namespace com.stonecrow.vyr.scenes.main;

// Popups that most visits never see: each is made when it is first asked for.
public sealed partial class MainScreen
{
    public GUIMainBattleResult BattleResult => field ??= Popup<GUIMainBattleResult, Message>("battle_result");

    public GUIMainProfileBattleReplay BattleReplay => field ??= Build<GUIMainProfileBattleReplay>("battle_replay_starter", isShown: true);

    public GUIMainCustomBattleSelectType CustomBattleSelectType => field ??= Popup<GUIMainCustomBattleSelectType, PublicProfile>("battle_type_choice");

    public GUIMainTrainingBattleDialog TrainingBattleDialog => field ??= Popup<GUIMainTrainingBattleDialog, PublicProfile>("training_offer");

    public GUIMainSkirmishBattleDialog SkirmishBattleDialog => field ??= Popup<GUIMainSkirmishBattleDialog, PublicProfile>("skirmish_offer");

    public GUIMain2X2BattleDialog Ww2X2BattleDialog => field ??= Popup<GUIMain2X2BattleDialog, PublicProfile>("pair_offer");

    public GUIMainTrainingBattleWaitAnswer TrainingBattleWaitAnswer => field ??= Popup<GUIMainTrainingBattleWaitAnswer, TrainingBattleWindowParams>("training_wait");

    public GUIMainSkirmishBattleWaitAnswer SkirmishBattleWaitAnswer => field ??= Popup<GUIMainSkirmishBattleWaitAnswer, PublicProfile>("skirmish_wait");

    public GUIMain2X2BattleWaitAnswer Ww2X2BattleWaitAnswer => field ??= Popup<GUIMain2X2BattleWaitAnswer, PublicProfile>("pair_wait");

    public GUIMainTrainingBattleIncomeInvite TrainingBattleIncomeInvite => field ??= Popup<GUIMainTrainingBattleIncomeInvite, TrainingBattleInvite>("training_invite");

    public GUIMainSkirmishBattleIncomeInvite SkirmishBattleIncomeInvite => field ??= Popup<GUIMainSkirmishBattleIncomeInvite, SkirmishBattleInvite>("skirmish_invite");

    public GUIMain2X2BattleIncomeInvite Ww2X2BattleIncomeInvite => field ??= Popup<GUIMain2X2BattleIncomeInvite, WorldWar2x2Invite>("pair_invite");

    public GUIMainChangeNameDialog ChangeNameDialog => field ??= Popup<GUIMainChangeNameDialog, string>("change_player_name");

    public GUIMainClanChangeNameDialog ClanChangeNameWindow => field ??= Popup<GUIMainClanChangeNameDialog, string>("change_clan_name");

    public GUIMainClanSelectNameDialog SelectClanNameDialog => field ??= Popup<GUIMainClanSelectNameDialog, string>("clan_name_entry");

    public GUIMainClanInfoChangeDescription ChangeClanDescription => field ??= Popup<GUIMainClanInfoChangeDescription, string>("clan_description_entry");

    public GUIMainSettingsEnterPromoWindow EnterPromoWindow => field ??= Popup<GUIMainSettingsEnterPromoWindow, string>("code_entry");

    private TWindow Popup<TWindow, TData>(string template)
        where TWindow : GUIPopupWindow<TData>
        where TData : class
    {
        var window = Build<TWindow>(template);
        window.Initiate(WindowManager);
        return window;
    }
}
