/*
 * Receives the two configuration messages of the logon and spreads their content over the client's
 * contexts. CSMainGeneralConfigurationReceiver checks the general answer, then stores languages,
 * repositories and the ResourceInfo of the dictionaries, which tell the dictionary loaders what to
 * fetch. CSMainUserConfigurationReceiver takes over the profile, the account data and the rules of
 * the main screen. Both hand their message to the AuthorizationCache, and their results live in
 * static contexts, so a later answer overwrites an earlier one.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Learns which languages and dictionaries there are, and where they are to be had.</summary>
public class CSMainGeneralConfigurationReceiver(AuthorizationCache cache, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractSessionWaiter<GeneralConfiguration>(onCompleted, onFailed)
{
    /// <summary>
    /// Stays null until a valid answer has arrived, so read it after the success callback.
    /// </summary>
    public List<string>? BattleHosts { get; private set; }

    protected override ConnectorStateErrors DoMessageReceived(GeneralConfiguration answer)
    {
        // Checked as a whole before anything is applied, so a bad answer leaves the contexts as
        // they were and ends in BadServerAnswer.
        var fault = CheckAnswer(answer);
        if (fault == null)
        {
            Apply(answer);
            BattleHosts = answer.PingHosts;
        }
        else
        {
            SCDebug.Error("GeneralConfiguration." + fault);
        }
        cache.SerializeMessage(answer);
        return fault == null ? ConnectorStateErrors.Success : ConnectorStateErrors.BadServerAnswer;
    }

    /// <summary>The first thing that is wrong, or null.</summary>
    private static string? CheckAnswer(GeneralConfiguration answer)
    {
        // Has to come first, because the query below would throw on a null list. An empty list
        // passes.
        if (answer.Locales == null)
            return "Locales is null!";
        // The query is lazy and the ?? chain stops at the first fault. If the second locale is
        // null, the third and the four dictionary resources are no longer looked at, and the log
        // names just that one fault.
        return answer.Locales.Select(locale => locale == null ? "Locales:one of locales is null!" : Check("Locales[" + locale + "].Resource", locale.Resource))
                .FirstOrDefault(fault => fault != null)
            ?? Check(nameof(answer.BattleResource), answer.BattleResource)
            ?? Check(nameof(answer.SharedBattleResource), answer.SharedBattleResource)
            ?? Check(nameof(answer.ConfederationResource), answer.ConfederationResource)
            ?? Check(nameof(answer.ResistanceResource), answer.ResistanceResource);

        static string? Check(string name, ResourceInfo resource) => MessageHelper.IsValid(resource) ? null : name + " is bad (resource=" + resource + ")";
    }

    /// <summary>
    /// Does no checking of its own beyond the repositories, so callers should pass an answer that
    /// CheckAnswer would accept.
    /// </summary>
    internal static void Apply(GeneralConfiguration answer)
    {
        ClientContext.Localization.SetLocalesList(answer.Locales);
        ClientMainContext.ChatLanguages = answer.LocaleLanguages;
        // Bots have none.
        if (ClientContext.ResourceManager.IsAlive(out var resources))
        {
            resources.IsRemoteServer = answer.RemoteServer;
            resources.ResourceRepositories = Repositories(nameof(answer.ResourceRepositories), answer.ResourceRepositories);
        }
        ClientContext.AssetBundlesRepositories = Repositories(nameof(answer.AssetBundlesRepositories), answer.AssetBundlesRepositories);
        Utils.SaveUserLocalData(ClientConfiguration.Instance.PrefKeys.FractionId, answer.Fraction);
        // These are descriptions of the resources, not the dictionaries themselves, which are
        // loaded in a later step.
        ClientContext.BattleBaseDictionaryInfo = answer.BattleResource;
        ClientContext.SharedBaseDictionaryInfo = answer.SharedBattleResource;
        ClientContext.ConfederationBaseDictionaryInfo = answer.ConfederationResource;
        ClientContext.ResistanceBaseDictionaryInfo = answer.ResistanceResource;

        // Turns a missing list into an empty one, so that readers needn't test for null. With
        // RemoteServer set, null or [] is also logged as an error, but the logon goes on; without
        // it both are accepted silently.
        List<string> Repositories(string name, List<string>? list)
        {
            if (answer.RemoteServer && list is null or [])
                SCDebug.Error(name + " is null or empty");
            return list ?? [];
        }
    }
}

/// <summary>Takes over the player's profile and the rules of the main screen.</summary>
public class CSMainUserConfigurationReceiver(
    AuthorizationCache cache, PluginSettings pluginSettings, Action<VyrLocale> onSaveLocale, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractSessionWaiter<UserConfiguration>(onCompleted, onFailed)
{
    /// <summary>
    /// Reports Success whatever the content. CurrentProfile with its Fraction and Rank must be
    /// there, since they are read without a check, while a missing network configuration or plugin
    /// list is replaced by an empty one.
    /// </summary>
    protected override ConnectorStateErrors DoMessageReceived(UserConfiguration answer)
    {
        TakePlayer(answer);
        TakeRules(answer);
        ClientBattleContext.NetworkConfiguration = answer.BattleNetworkConfiguration ?? new();
        // Adds to the set that the caller owns: plugins excluded before stay excluded, and
        // duplicates change nothing.
        pluginSettings.ExcludedPlugins.UnionWith(answer.ExcludedPlugins ?? []);
        TutorialMgr.Init();
        var keys = ClientConfiguration.Instance.PrefKeys;
        // The general configuration writes the same key from its own Fraction field, so the
        // receiver that runs later decides the stored value.
        Utils.SaveUserLocalData(keys.FractionId, answer.CurrentProfile.Fraction.Id);
        Preferences.SetInt(keys.ProfileRank, answer.CurrentProfile.Rank.Id);
        Preferences.Save();
        // Runs before Success is returned, so the account's locale is with the caller before the
        // completion callback continues the logon.
        onSaveLocale(answer.Locale);
        cache.SerializeMessage(answer);
        return ConnectorStateErrors.Success;
    }

    /// <summary>
    /// ActiveProfile has to be set before CSMainLoginToChat runs, because that state compares the
    /// player's clan with the stored mark.
    /// </summary>
    private static void TakePlayer(UserConfiguration answer)
    {
        ClientContext.ActiveProfile = new ClientProfile(answer.CurrentProfile);
        ClientContext.SecondaryProfile = answer.Secondary;
        ClientContext.IsTester = answer.Tester;
        ClientContext.AccountId = answer.AccountId;
        ClientContext.DaysAfterRegistration = answer.DaysAfterRegistration;
        ClientContext.Gold = answer.Gold;
        ClientContext.MinLogicVersion = answer.MinLogicVersion;
        ClientMainContext.PVEMissions = answer.MissionResults;
    }

    /// <summary>
    /// Copies without null checks, so a block that the answer leaves out also clears the value of
    /// an earlier login. Some names differ between the two sides: TournamentConfiguration, for
    /// example, is filled from TourUserConfiguration.
    /// </summary>
    private static void TakeRules(UserConfiguration answer)
    {
        ClientMainContext.RankChangeNameFreeMax = answer.ChangeNameFreeRankMax;
        ClientMainContext.RankChangeNameMin = answer.ChangeNameRankMin;
        ClientMainContext.ChangeNameLevelFreeMax = answer.ChangeNameFreeLevelMax;
        ClientMainContext.ChangeNameCost = answer.ChangeNameCost;
        ClientMainContext.SecondUpgradeAvailability = answer.SecondUpgradeAvailability;
        ClientMainContext.RatingConfiguration = answer.RatingConfiguration;
        ClientMainContext.ClanConfiguration = answer.ClanConfiguration;
        ClientMainContext.WorldWarConfiguration = answer.WorldWarConfiguration;
        ClientMainContext.CompanyLinks = answer.CompanyLinks;
        ClientMainContext.PremiumConfiguration = answer.PremiumConfiguration;
        ClientMainContext.SaleConfiguration = answer.SaleConfiguration;
        ClientMainContext.LotteryConfiguration = answer.LotteryConfiguration;
        ClientMainContext.DailyConfiguration = answer.DailyConfiguration;
        ClientMainContext.TournamentConfiguration = answer.TourUserConfiguration;
        ClientMainContext.SkillPointsConfiguration = answer.SkillPointsConfiguration;
        ClientMainContext.SkirmishUserConfiguration = answer.SkirmishUserConfiguration;
        ClientMainContext.EventUserConfiguration = answer.EventUserConfiguration;
        ClientMainContext.UpgradeConfiguration = answer.UpgradeConfiguration;
        ClientMainContext.PushParameters = answer.PushParameters;
        ClientMainContext.TapjoyButtonShow = answer.TapjoyButtonShow;
        ClientMainContext.PVEDifficulityEnabled = answer.PveDifficultyChoiceAvailable;
        ClientMainContext.AvailableMarket = answer.AvailableMarketStore;
    }
}
