using System.Reflection;

namespace com.stonecrow.vyr.lua;

/// <summary>All of the client that scripts can reach. A class is the global of its name; what it exports, its heirs do too.</summary>
internal static class LuaExports
{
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
        [typeof(LocalizationMainContext)] = [nameof(LocalizationMainContext.Expand)],

        [typeof(EngineObject)] = [nameof(EngineObject.Name)],
        [typeof(SceneObject)] = [nameof(SceneObject.Transform), nameof(SceneObject.SetActive), nameof(SceneObject.ActiveInHierarchy)],
        [typeof(SceneComponent)] = [nameof(SceneComponent.SceneObject), nameof(SceneComponent.Transform)],
        [typeof(Transform)] = [nameof(Transform.Find)],
        [typeof(UILabel)] = [nameof(UILabel.Text)],
        [typeof(UITexture)] = [nameof(UITexture.MainTexture)],
        [typeof(Vector2)] = [nameof(Vector2.X), nameof(Vector2.Y)],
        [typeof(Vector3)] = [nameof(Vector3.X), nameof(Vector3.Y), nameof(Vector3.Z)],
        [typeof(DateTime)] = [nameof(DateTime.Year), nameof(DateTime.Month), nameof(DateTime.Day), nameof(DateTime.Hour), nameof(DateTime.Minute), nameof(DateTime.Second)],

        [typeof(ClientContext)] = [nameof(ClientContext.ActiveProfile), nameof(ClientContext.Boosts), nameof(ClientContext.Localization)],
        [typeof(ClientProfile)] = [nameof(ClientProfile.Profile)],
        [typeof(Entity)] = [nameof(Entity.Id)],
        [typeof(PublicProfile)] = [nameof(PublicProfile.Rank)],
        [typeof(ProfileRank)] = [nameof(ProfileRank.League)],
        [typeof(BoostType)] = [nameof(BoostType.Name), nameof(BoostType.Level), nameof(BoostType.TacticsCosts)],
        [typeof(TacticsProxy)] = [nameof(TacticsProxy.TacticInfoData)],

        [typeof(ClientMainContext)] = [nameof(ClientMainContext.Screen), nameof(ClientMainContext.NetworkConnector), nameof(ClientMainContext.Ranks)],
        [typeof(ClientMainNetworkConnector)] = [nameof(ClientMainNetworkConnector.CanSendCommonamd)],
        [typeof(MainScreen)] =
        [
            nameof(MainScreen.GUIDispatcher), nameof(MainScreen.WindowManager), nameof(MainScreen.DialogWindow), nameof(MainScreen.CommonMessageWindow),
            nameof(MainScreen.BattleResult), nameof(MainScreen.SettingsSelectLanguage), nameof(MainScreen.ChatSelectLanguage), nameof(MainScreen.SettingsSelectCountry),
            nameof(MainScreen.LanguageChanger), nameof(MainScreen.GameRatingWindow),
        ],
        [typeof(GUIMainSettingsSelectLanguageWindow)] = [nameof(GUIMainSettingsSelectLanguageWindow.Show)],
        [typeof(GUIMainSelectChatLanguageWindow)] = [nameof(GUIMainSelectChatLanguageWindow.Show)],
        [typeof(GUIMainSettingsSelectCountryWindow)] = [nameof(GUIMainSettingsSelectCountryWindow.Show)],
        [typeof(GUIMainSettingsLanguageChanger)] = [nameof(GUIMainSettingsLanguageChanger.DoLanguageChange)],
        [typeof(GUIMainGameRatingWindow)] = [nameof(GUIMainGameRatingWindow.Show)],
        [typeof(GUIDialogWindow)] = [nameof(GUIDialogWindow.ShowMessage), nameof(GUIDialogWindow.Close)],
        [typeof(GUICommonMessage)] = [nameof(GUICommonMessage.ShowMessage)],
        [typeof(FeedbackNotificatorHelper)] = [nameof(FeedbackNotificatorHelper.Nop)],
        [typeof(GUIMainDispatcher)] = [nameof(GUIMainDispatcher.GUIRoot), nameof(GUIMainDispatcher.StrategicMapWindow)],
        [typeof(GUIMainAbstractWindow)] = [nameof(GUIMainAbstractWindow.WindowTab)],
        [typeof(GUIMainWindowTab)] = [nameof(GUIMainWindowTab.HeaderStringId)],
        [typeof(GUIMainWindowHelper)] = [nameof(GUIMainWindowHelper.SelectMainMenu)],
        [typeof(GUIMainStrategicMapWindow)] = [nameof(GUIMainStrategicMapWindow.GUIMainBattleMatchPanel)],
        [typeof(GUIMainBattleMatchPanel)] = [nameof(GUIMainBattleMatchPanel.Show)],
        [typeof(GUIMainBattleResult)] = [nameof(GUIMainBattleResult.Initiate), nameof(GUIMainBattleResult.Show)],
    };

    public static IEnumerable<Type> Types => members.Keys;

    /// <summary>Scripts name a class by a text wherever a type is asked for.</summary>
    public static Type? Find(string name) => Types.FirstOrDefault(type => type.Name == name);

    /// <summary>Whether a table of a script may stand for one of these.</summary>
    public static bool IsRecord(Type type) => type == typeof(BoostInfo);

    public static IEnumerable<MemberInfo> GetMembers(Type type, BindingFlags kind) =>
        members.Where(entry => entry.Key.IsAssignableFrom(type)).SelectMany(entry => entry.Value.SelectMany(name => entry.Key.GetMember(name, kind)));

    private static string[] AllOf(Type type) =>
        [.. type.GetMembers(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly).Select(member => member.Name).Distinct()];
}
