namespace com.stonecrow.common.analytics;

/// <summary>
/// Follows the stages of whatever is being loaded. While a battle loads, the other players hear of every
/// new stage.
/// </summary>
public class LoadingStateAnalyzer
{
    public const int LoadingStatusCompleted = 100;

    /// <summary>What a player has behind him when the first stage of a battle's loading begins.</summary>
    private const int OwnProgressStart = 15;

    private Type? m_stateType;

    public int CurrentState { get; private set; }

    public string CurrentStateName { get; private set; } = "";

    public string CurrentStateFullName => m_stateType == null ? CurrentStateName : m_stateType.Name + "." + CurrentStateName;

    /// <summary>The text of the current stage, if it has one of its own.</summary>
    public LoadingStateLocalizationAttribute? CurrentStateLocalization { get; private set; }

    /// <summary>Begins a sequence. Nobody is told.</summary>
    public void Start<T>(T state)
        where T : struct, Enum
    {
        m_stateType = typeof(T);
        Enter(state);
    }

    /// <summary>Goes on to a stage of the sequence that was started.</summary>
    public void SetState<T>(T state)
        where T : struct, Enum
    {
        if (typeof(T) != m_stateType)
            throw new SCException(
                "Inappropriate state enum type (m_stateType=" + (m_stateType?.FullName ?? "null") + ", stateType=" + typeof(T).FullName + ")",
                "Inappropriate state enum type");
        if (Convert.ToInt32(state) == CurrentState)
            return;
        Enter(state);
        if (state is ClientBattleLoadingStatus)
            ReportBattleLoading(CurrentState);
    }

    public override string ToString() => CurrentStateName + " (" + CurrentState + ")";

    private void Enter<T>(T state)
        where T : struct, Enum
    {
        CurrentState = Convert.ToInt32(state);
        CurrentStateName = state.ToString();
        CurrentStateLocalization = state.GetAttributeOfType<LoadingStateLocalizationAttribute>();
    }

    private static void ReportBattleLoading(int progress)
    {
        var network = ClientBattleContext.Network;
        var sideId = ClientBattleContext.ReplaySideId;
        if (network != null && !ClientBattleContext.IsFriendOB)
            network.SendMessageAsync(new BattleLoadingRequest { ProfileId = OwnProfileId, Progress = progress + OwnProgressStart });
        else if (network == null && BattleStartModeHelper.IsMapEditor)
            return;
        else if (network != null || sideId >= 1)
            ClientBattleContext.Description?.SetProgressBySide(sideId, progress);
        else
            ClientBattleContext.Description?.SetProgress(OwnProfileId, progress + OwnProgressStart);
    }

    private static int OwnProfileId => ClientContext.ActiveProfile?.Profile.Id ?? 0;
}
