namespace com.stonecrow.vyr.scenes.battle;

/// <summary>A battle straight from the content, without logon and server: for authors, tests and measurements.</summary>
/// <param name="IsWatched">The computer plays the own side too; it knows how only in a skirmish.</param>
public sealed record DirectBattle(int MissionId, int Seed = 1, bool IsWatched = false)
{
    public static DirectBattle? Current { get; private set; }

    /// <summary>What lies before this tick is run at full speed, without dialogs.</summary>
    public int FirstTick { get; init; }

    /// <summary>Other seats or another script than the mission's.</summary>
    public BattleSetup? Setup { get; init; }

    /// <summary>Changes the battle before it is initialised.</summary>
    public Action<Battle>? Adjust { get; init; }

    public MissionDescription Mission =>
        Content.Missions.GetValueOrDefault(MissionId)
        ?? throw new InvalidOperationException($"There is no mission {MissionId}, only {string.Join(", ", Content.Missions.Keys)}.");

    private static BattleContent Content => MapBundles.Content;

    /// <summary>What a logon would have set up.</summary>
    public static void PrepareClient(Action onReady)
    {
        if (!GameConfigurator.IsConfigured)
        {
            GameConfigurator.Initialize();
            SceneObject.KeepOverScenes(SceneObject.Clone(Templates.Find("direct_battle_objects")!));
        }
        ClientConfigurationHelper.LoadStartLocale();
        ClientMainContext.LoadControlSettings();
        GUILoadingWindowHelper.SetUseUsualWindow();
        ConfigManager.InitConfig(onReady);
    }

    public void Start()
    {
        var mission = Mission;
        Current = this;
        PrepareClient(() =>
        {
            (ClientConfiguration.Instance.MapPath, ClientConfiguration.Instance.MapRotation) = (mission.Map.File, mission.MapRotation);
            ApplicationUtils.LoadScene(VyrScene.BattleLoading);
        });
    }

    /// <summary>What a server's dictionaries would tell.</summary>
    internal static void LoadConfiguration()
    {
        TacticsProxy.StartWithoutLogon(Content.Types.Boosts.Values);
        ClientContext.Persons = Content.Persons.ToDictionary();
    }

    internal Battle LoadRawBattle()
    {
        var seats = BattleSeat.Of(Mission, Mission.Fraction?.Id ?? 1);
        if (IsWatched && Mission.Gai == null)
            seats[0] = BattleSeat.Computer(seats[0].Fraction, seats[0].Alliance);
        var battle = Content.CreateBattle(Setup ?? BattleSetup.Of(Mission, seats, Seed));
        Adjust?.Invoke(battle);
        if (FirstTick > 0)
            ClientBattleContext.LogicExecutor.FastExecuteLogicToTick(FirstTick);
        return battle;
    }
}
