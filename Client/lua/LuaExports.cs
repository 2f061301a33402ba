/*
 * Decides which types and members the scripts get, as one table from a type to the names it shows.
 * LuaEnv goes through Types when it is created and makes a global of each; LuaBinder calls
 * GetMembers while it builds a metatable, for static members of a class or for instance members of
 * an object's type. Reflection turns the names into members at that point. The table is filled
 * once and only read afterwards, and as the binder keeps what it built, a member has to be listed
 * here before the scripts start.
 */
using System.Reflection;

namespace com.stonecrow.vyr.lua;

/// <summary>All of the client that scripts can reach. A class is the global of its name; what it exports, its heirs do too.</summary>
internal static class LuaExports
{
    /// <summary>
    /// To show scripts another member, add its name to the entry of the class that declares it.
    /// Entries made with AllOf need no such step: a new public member of those classes is open to
    /// scripts at once, so think of that before making one public. Of a DateTime, for example, Hour
    /// is offered and AddDays is not, and a script that asks for it gets a MissingMemberException.
    /// A type entered twice raises no error; the later list replaces the earlier one.
    /// </summary>
    private static readonly Dictionary<Type, string[]> members = new()
    {
        [typeof(LuaHelper)] = AllOf(typeof(LuaHelper)),
        [typeof(LuaManager)] = [nameof(LuaManager.Instance), nameof(LuaManager.HotFixContent), nameof(LuaManager.SafeDoString), nameof(LuaManager.Restart)],
        [typeof(SCDebug)] = [nameof(SCDebug.Debug), nameof(SCDebug.Info), nameof(SCDebug.Warning), nameof(SCDebug.Error)],
        [typeof(CommonAnswer)] = [nameof(CommonAnswer.RegisterCommand), nameof(CommonAnswer.RegisterNewCommand)],
        [typeof(UIHelper)] = AllOf(typeof(UIHelper)),
        [typeof(UIUtil)] = AllOf(typeof(UIUtil)),
        [typeof(FixedTexts)] = [nameof(FixedTexts.Get)],
        [typeof(LocalizationContext)] = [nameof(LocalizationContext.GetString)],
        [typeof(Texts)] = [nameof(Texts.Expand)],
        [typeof(SignIns)] = [nameof(SignIns.CanSign), nameof(SignIns.IsOver), nameof(SignIns.Days)],
        [typeof(ActivityTimeLimit)] = [nameof(ActivityTimeLimit.IsShown)],
        [typeof(GUIMainMailWindow)] = [nameof(GUIMainMailWindow.OnMailListCompleted), nameof(GUIMainMailWindow.OpenMail), nameof(GUIMainMailWindow.ShowMail)],
        [typeof(NewMailManager)] = [nameof(NewMailManager.Mails), nameof(NewMailManager.RemoveAllMailRequest)],
        [typeof(NoticeUtils)] = [nameof(NoticeUtils.AddNewNotice)],
        [typeof(GUISignInWindow)] = [nameof(GUISignInWindow.Show)],
        [typeof(Friends)] = [nameof(Friends.IsFriend), nameof(Friends.Add), nameof(Friends.Unread)],

        [typeof(EngineObject)] = [nameof(EngineObject.Name)],
        [typeof(SceneObject)] = [nameof(SceneObject.Transform), nameof(SceneObject.SetActive), nameof(SceneObject.ActiveInHierarchy)],
        [typeof(SceneComponent)] = [nameof(SceneComponent.SceneObject), nameof(SceneComponent.Transform)],
        [typeof(Transform)] = [nameof(Transform.Find)],
        [typeof(UILabel)] = [nameof(UILabel.Text)],
        [typeof(UIToggle)] = [nameof(UIToggle.Value)],
        [typeof(UITexture)] = [nameof(UITexture.MainTexture)],
        [typeof(Vector2)] = [nameof(Vector2.X), nameof(Vector2.Y)],
        [typeof(Vector3)] = [nameof(Vector3.X), nameof(Vector3.Y), nameof(Vector3.Z)],
        [typeof(DateTime)] =
        [
            nameof(DateTime.Year), nameof(DateTime.Month), nameof(DateTime.Day), nameof(DateTime.Hour), nameof(DateTime.Minute), nameof(DateTime.Second),
        ],

        [typeof(UIHierarchy)] =
        [
            nameof(UIHierarchy.widgets), nameof(UIHierarchy.effects), nameof(UIHierarchy.externals), nameof(UIHierarchy.SetWidgets),
            nameof(UIHierarchy.SetEffects),
        ],
        [typeof(UIHierarchy.ItemInfo)] = [nameof(UIHierarchy.ItemInfo.name), nameof(UIHierarchy.ItemInfo.item)],
        [typeof(UIHierarchy.EffectItemInfo)] = [nameof(UIHierarchy.EffectItemInfo.parent)],
        [typeof(UILoopGridLua)] =
        [
            nameof(UILoopGridLua.CreateScrollView), nameof(UILoopGridLua.MoveToIndex), nameof(UILoopGridLua.MoveToNearIndex), nameof(UILoopGridLua.SlotData),
            nameof(UILoopGridLua.ResetToBegin), nameof(UILoopGridLua.SetMomentumMove), nameof(UILoopGridLua.ModifyDragArea), nameof(UILoopGridLua.FixBoxSize),
            nameof(UILoopGridLua.maxPerLine), nameof(UILoopGridLua.size),
        ],
        [typeof(TabBtnGroup)] =
        [
            nameof(TabBtnGroup.InitTabs), nameof(TabBtnGroup.SetIndex), nameof(TabBtnGroup.SetRedHint), nameof(TabBtnGroup.SetTabShown),
            nameof(TabBtnGroup.curIndex),
        ],
        [typeof(DropDownList)] = [nameof(DropDownList.InitDropDownList), nameof(DropDownList.SetIndex)],
        [typeof(UIDropdownScrollList)] =
        [
            nameof(UIDropdownScrollList.items), nameof(UIDropdownScrollList.InitList), nameof(UIDropdownScrollList.GetCurIndex),
            nameof(UIDropdownScrollList.SetCurIndex), nameof(UIDropdownScrollList.value),
        ],
        [typeof(GUIIncreasingValueLabel)] = AllOf(typeof(GUIIncreasingValueLabel)),
        [typeof(GUIIncreasingValueLabelBoundaries)] = AllOf(typeof(GUIIncreasingValueLabelBoundaries)),
        [typeof(GUILocalizeLabel)] = AllOf(typeof(GUILocalizeLabel)),
        [typeof(LoomRichContentLabel)] = AllOf(typeof(LoomRichContentLabel)),
        [typeof(UIDragPage)] = AllOf(typeof(UIDragPage)),
        [typeof(UIScrollPageList)] = AllOf(typeof(UIScrollPageList)),
        [typeof(PlayerIconItem)] = AllOf(typeof(PlayerIconItem)),
        [typeof(AnimationControl)] =
        [
            nameof(AnimationControl.PlayOpenAnimation), nameof(AnimationControl.PlayCloseAnimation), nameof(AnimationControl.SetSoundType),
        ],
        [typeof(TweenHelper)] = AllOf(typeof(TweenHelper)),

        [typeof(ClientContext)] =
        [
            nameof(ClientContext.ActiveProfile), nameof(ClientContext.NewMailManager), nameof(ClientContext.Boosts), nameof(ClientContext.Localization),
            nameof(ClientContext.IsTeamFightingOn),
        ],
        [typeof(ClientProfile)] = [nameof(ClientProfile.Profile)],
        [typeof(Entity)] = [nameof(Entity.Id)],
        [typeof(PublicProfile)] = [nameof(PublicProfile.Rank)],
        [typeof(ProfileRank)] = [nameof(ProfileRank.League)],
        [typeof(BoostType)] = [nameof(BoostType.Name), nameof(BoostType.Level), nameof(BoostType.TacticsCosts)],
        [typeof(TacticsProxy)] = [nameof(TacticsProxy.TacticInfoData)],
        [typeof(BackpackUtil)] = [nameof(BackpackUtil.GetProductMetaById), nameof(BackpackUtil.GetProductInfoByPId)],
        [typeof(BackpackProxy)] = [nameof(BackpackProxy.SendUseItem)],
        [typeof(ProductInfo)] = [nameof(ProductInfo.id)],
        [typeof(ProductMeta)] = [nameof(ProductMeta.type), nameof(ProductMeta.rewards)],

        [typeof(ZintraManager)] = AllOf(typeof(ZintraManager)),
        [typeof(SDKCtrl)] =
        [
            nameof(SDKCtrl.Instance), nameof(SDKCtrl.doPallonPay), nameof(SDKCtrl.DoPallonBuyGoods), nameof(SDKCtrl.doPallonSubscribe),
        ],
        [typeof(SDKShare)] = AllOf(typeof(SDKShare)),
        [typeof(SDKRelatioin)] = AllOf(typeof(SDKRelatioin)),
        [typeof(PersonInfo)] = AllOf(typeof(PersonInfo)),
        [typeof(SDKPrivilege)] = AllOf(typeof(SDKPrivilege)),
        [typeof(GuildSDK)] = AllOf(typeof(GuildSDK)),
        [typeof(HalcyraCtrl)] = AllOf(typeof(HalcyraCtrl)),
        [typeof(TrevikUtil)] = AllOf(typeof(TrevikUtil)),
        [typeof(ClientLogonContext)] = [nameof(ClientLogonContext.Screen)],
        [typeof(LogonScreen)] = [nameof(LogonScreen.BetaInfoWindow)],
        [typeof(GUILogonBetaInfoWindow)] = AllOf(typeof(GUILogonBetaInfoWindow)),

        [typeof(ClientMainContext)] =
        [
            nameof(ClientMainContext.Screen), nameof(ClientMainContext.NetworkConnector), nameof(ClientMainContext.Ranks), nameof(ClientMainContext.ObFlag),
        ],
        [typeof(ClientMainNetworkConnector)] = [nameof(ClientMainNetworkConnector.CanSendCommonamd)],
        [typeof(MainScreen)] =
        [
            nameof(MainScreen.GUIDispatcher), nameof(MainScreen.WindowManager), nameof(MainScreen.DialogWindow), nameof(MainScreen.CommonMessageWindow),
            nameof(MainScreen.BattleResult), nameof(MainScreen.SettingsSelectLanguage), nameof(MainScreen.ChatSelectLanguage),
            nameof(MainScreen.SettingsSelectCountry), nameof(MainScreen.LanguageChanger), nameof(MainScreen.GameRatingWindow),
            nameof(MainScreen.GMWindow), nameof(MainScreen.CommonRuleWindow), nameof(MainScreen.CommonInfoWindow), nameof(MainScreen.EmptyWindow),
            nameof(MainScreen.SVDaySignWindow), nameof(MainScreen.DailySpinWindow), nameof(MainScreen.ExacTimeWindow),
            nameof(MainScreen.TopUpWindow), nameof(MainScreen.BackpackSaleProductPanel), nameof(MainScreen.BackpackBuyProductPanel),
            nameof(MainScreen.BuyBattlePassPanel), nameof(MainScreen.GiftBoxAdsWindow),
        ],
        [typeof(GUIMainGiftBoxAdsWindow)] = [nameof(GUIMainGiftBoxAdsWindow.ShowAfter)],
        [typeof(TopUpWindow)] = [nameof(TopUpWindow.Show)],
        [typeof(BackpackSaleProductPanel)] = [nameof(BackpackSaleProductPanel.ShowSaleProduct)],
        [typeof(BackpackBuyProductPanel)] = [nameof(BackpackBuyProductPanel.Show)],
        [typeof(BuyBattlePassPanel)] = [nameof(BuyBattlePassPanel.Show)],
        [typeof(GUIMainSettingsSelectLanguageWindow)] = [nameof(GUIMainSettingsSelectLanguageWindow.Show)],
        [typeof(GUIMainSelectChatLanguageWindow)] = [nameof(GUIMainSelectChatLanguageWindow.Show)],
        [typeof(GUIMainSettingsSelectCountryWindow)] = [nameof(GUIMainSettingsSelectCountryWindow.Show)],
        [typeof(GUIMainSettingsLanguageChanger)] = [nameof(GUIMainSettingsLanguageChanger.DoLanguageChange)],
        [typeof(GUIMainGameRatingWindow)] = [nameof(GUIMainGameRatingWindow.Show)],
        [typeof(GUIGMWindow)] = [nameof(GUIGMWindow.Show), nameof(GUIGMWindow.ClosePanel)],
        [typeof(GUIMainSettingsWindow)] =
        [
            nameof(GUIMainSettingsWindow.SettingsCentralPanel), nameof(GUIMainSettingsWindow.GoClearAcount), nameof(GUIMainSettingsWindow.ShowRankInfo),
        ],
        [typeof(GUIMainSettingsCentralPanel)] =
        [
            nameof(GUIMainSettingsCentralPanel.BindPhone), nameof(GUIMainSettingsCentralPanel.StartTestFps), nameof(GUIMainSettingsCentralPanel.loginOut),
        ],
        [typeof(GUIMainSettingsBugsRightPanel)] = [nameof(GUIMainSettingsBugsRightPanel.Show), nameof(GUIMainSettingsBugsRightPanel.Hide)],
        [typeof(GUIMainLevelUpAward)] = [nameof(GUIMainLevelUpAward.Show), nameof(GUIMainLevelUpAward.Hide)],
        [typeof(MainProxy)] = [nameof(MainProxy.SendGetDoubleIncomeInfo)],
        [typeof(WifiBatteryMoney)] = AllOf(typeof(WifiBatteryMoney)),
        [typeof(GUIDialogWindow)] = [nameof(GUIDialogWindow.ShowMessage), nameof(GUIDialogWindow.Close)],
        [typeof(GUIWindowManager)] = AllOf(typeof(GUIWindowManager)),
        [typeof(GUIWindowHelper)] = AllOf(typeof(GUIWindowHelper)),
        [typeof(GUIMainForFightWindow)] = [nameof(GUIMainForFightWindow.skill_panel)],
        [typeof(GUIMainFightSkillPanel)] =
        [
            nameof(GUIMainFightSkillPanel.Move), nameof(GUIMainFightSkillPanel.DropCarried), nameof(GUIMainFightSkillPanel.DropCard),
        ],
        [typeof(GUIManagedWindowBehaviour)] = AllOf(typeof(GUIManagedWindowBehaviour)),
        [typeof(GUISelfShownWindow)] = AllOf(typeof(GUISelfShownWindow)),
        [typeof(GUICommonMessage)] = [nameof(GUICommonMessage.ShowMessage), nameof(GUICommonMessage.FinishTweenMessage)],
        [typeof(GUICommonRuleWindow)] = [nameof(GUICommonRuleWindow.ShowRule)],
        [typeof(GUIEmptyWindow)] = [nameof(GUIEmptyWindow.Initiate), nameof(GUIEmptyWindow.Show), nameof(GUIEmptyWindow.Close)],
        [typeof(CommonInfoFeedWindow)] = [nameof(CommonInfoFeedWindow.ShowText), nameof(CommonInfoFeedWindow.ShowGoods)],
        [typeof(FeedbackNotificatorHelper)] = [nameof(FeedbackNotificatorHelper.Nop)],
        [typeof(GUIMainDispatcher)] =
        [
            nameof(GUIMainDispatcher.GUIRoot), nameof(GUIMainDispatcher.ActiveWindow), nameof(GUIMainDispatcher.IsAtFirstPage), nameof(GUIMainDispatcher.ForFightWindow), nameof(GUIMainDispatcher.StrategicMapWindow), nameof(GUIMainDispatcher.CustomWindow),
            nameof(GUIMainDispatcher.SettingsWindow), nameof(GUIMainDispatcher.GetMainWindowTabById), nameof(GUIMainDispatcher.CreateWindow),
        ],
        [typeof(GUIMainAbstractWindow)] =
        [
            nameof(GUIMainAbstractWindow.WindowTab), nameof(GUIMainAbstractWindow.BackPage), nameof(GUIMainAbstractWindow.OnClickHelp),
            nameof(GUIMainAbstractWindow.OnClickHome), nameof(GUIMainAbstractWindow.PlayOpenAni), nameof(GUIMainAbstractWindow.PlayCloseAni),
            nameof(GUIMainAbstractWindow.HideWifiBatterMoney), nameof(GUIMainAbstractWindow.PanelAnimationCtrl),
        ],
        [typeof(GUICustomWindow)] =
        [
            nameof(GUICustomWindow.HoldsRoom), nameof(GUICustomWindow.SetRankingRoomId), nameof(GUICustomWindow.ReJoinRoom), nameof(GUICustomWindow.OnReturn),
            nameof(GUICustomWindow.TempLeaveRoom), nameof(GUICustomWindow.OnGoToBattleReceived),
        ],
        [typeof(GUIMainWindowTab)] =
        [
            nameof(GUIMainWindowTab.HeaderStringId), nameof(GUIMainWindowTab.CreatePanel), nameof(GUIMainWindowTab.Window), nameof(GUIMainWindowTab.WindowType),
            nameof(GUIMainWindowTab.Toggle), nameof(GUIMainWindowTab.IsActive),
        ],
        [typeof(GUIMainWindowTabForActive)] = [nameof(GUIMainWindowTabForActive.OnAchieveRedUpdate)],
        [typeof(GUIMainProfileWindow)] = [nameof(GUIMainProfileWindow.Open)],
        [typeof(GUIMainWindowHelper)] = [nameof(GUIMainWindowHelper.SelectMainMenu), nameof(GUIMainWindowHelper.ScrollToItemSmooth)],
        [typeof(GUIMainStrategicMapWindow)] = AllOf(typeof(GUIMainStrategicMapWindow)),
        [typeof(StrategicMapReturnFromBattle)] = AllOf(typeof(StrategicMapReturnFromBattle)),
        [typeof(BattleTabUtil)] = AllOf(typeof(BattleTabUtil)),
        [typeof(BattleTabProxy)] = AllOf(typeof(BattleTabProxy)),
        [typeof(PVEBattleStarter)] = AllOf(typeof(PVEBattleStarter)),
        [typeof(BattleMenuHelper)] = AllOf(typeof(BattleMenuHelper)),
        [typeof(GUIMainBattleStartPVPPanel)] = AllOf(typeof(GUIMainBattleStartPVPPanel)),
        [typeof(GUIMainSearchPanel)] = AllOf(typeof(GUIMainSearchPanel)),
        [typeof(GUIMainBattleStopSearchPanel)] = [nameof(GUIMainBattleStopSearchPanel.Show)],
        [typeof(GUIMainTournamentSearchPanel)] = [nameof(GUIMainTournamentSearchPanel.Show)],
        [typeof(GUIMain2X2BattleSearchPanel)] = [nameof(GUIMain2X2BattleSearchPanel.Show)],
        [typeof(GUIMainBattleMatchPanel)] = AllOf(typeof(GUIMainBattleMatchPanel)),
        [typeof(GUIMainProfileBattleReplay)] = AllOf(typeof(GUIMainProfileBattleReplay)),
        [typeof(GUIMainBattleResult)] = [nameof(GUIMainBattleResult.Initiate), .. AllOf(typeof(GUIMainBattleResult))],
        [typeof(GUIMainBattleResultsReport)] = AllOf(typeof(GUIMainBattleResultsReport)),
        [typeof(GUIMainBattleResultsShareVideo)] = AllOf(typeof(GUIMainBattleResultsShareVideo)),
        [typeof(PvEBattlePointsMessage)] = [nameof(PvEBattlePointsMessage.Description)],
        [typeof(PvPBattlePointsMessage)] = [nameof(PvPBattlePointsMessage.Description), nameof(PvPBattlePointsMessage.BattleType)],
    };

    /// <summary>
    /// The global takes the type's short name, without namespace or enclosing class:
    /// UIHierarchy.ItemInfo is plain ItemInfo to scripts. Two entries with the same short name
    /// would therefore fight for one global, and Find would return whichever it met first. Find
    /// compares the whole name with its case and gives null for a type that isn't a key, so a
    /// script can't name a class from outside the table. Types with instance members alone get a
    /// global too, which has no members to show.
    /// </summary>
    public static IEnumerable<Type> Types => members.Keys;

    /// <summary>Scripts name a class by a text wherever a type is asked for.</summary>
    public static Type? Find(string name) => Types.FirstOrDefault(type => type.Name == name);

    /// <summary>Whether a table of a script may stand for one of these.</summary>
    public static bool IsRecord(Type type) => type == typeof(BoostInfo);

    /// <summary>
    /// Collects the lists of the type itself and of all its bases in the table. Age12Window has no
    /// entry, yet an object of it shows SceneObject and Transform, because SceneComponent has one.
    /// Each name is looked up on the entry's class, and GetMember returns all its overloads, or
    /// nothing where the kind doesn't match: the static LuaManager.Instance is found for the class
    /// table and not for an object. A name listed for both a base and its heir comes twice; the
    /// binder then reads the first, or tries both as overloads. The search runs when the result is
    /// enumerated.
    /// </summary>
    public static IEnumerable<MemberInfo> GetMembers(Type type, BindingFlags kind) =>
        members.Where(entry => entry.Key.IsAssignableFrom(type)).SelectMany(entry => entry.Value.SelectMany(name => entry.Key.GetMember(name, kind)));

    /// <summary>
    /// DeclaredOnly leaves out what the class inherits, so members of a base are shown only if the
    /// base has an entry of its own. The names include those of property accessors and
    /// constructors, since reflection counts them as members: a property Size would bring Size and
    /// get_Size. Distinct matters because overloads share a name and GetMembers fetches all of them
    /// for each name; with two overloads listed twice, the binder would get four methods instead of
    /// two. For GUILogonBetaInfoWindow the methods are ShowAgreement, ShowNext and Hide, as its
    /// other Show is private.
    /// </summary>
    private static string[] AllOf(Type type) =>
        [.. type.GetMembers(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Select(member => member.Name).Distinct()];
}
