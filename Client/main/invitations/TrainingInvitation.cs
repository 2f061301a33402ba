namespace com.stonecrow.vyr.scenes.main;

/// <summary>The way from a player's card to a battle with him. The players' cards offer it alike.</summary>
public static class TrainingInvitation
{
    private const int SearchingText = 1954, OwnRankText = 1972, OtherRankText = 1971, NotOnlineText = 1945, PauseText = 1959;
    private const int PauseSeconds = 60;

    private static ProfileRank RankForTraining => ClientMainContext.WorldWarConfiguration.RankForTraining;

    private static bool IsTooYoung => MainUI.Player.Rank.Id < RankForTraining.Id;

    public static bool IsPossible(PublicProfile guest, int state) =>
        state == ProfileChangeState.ONLINE && guest.Rank?.Id >= RankForTraining.Id && !IsTooYoung && !MainUI.Map.SearchingPvp;

    public static void ExplainWhyNot(PublicProfile guest) => MainUI.Hint(
        MainUI.Map.SearchingPvp ? Texts.Get(SearchingText)
        : IsTooYoung ? Texts.Format(OwnRankText, Texts.Expand(RankForTraining.Str))
        : Texts.Get(guest.Rank?.Id < RankForTraining.Id ? OtherRankText : NotOnlineText));

    /// <summary>Whoever has just withdrawn an invitation has to wait a little.</summary>
    public static void Begin(Action onReady)
    {
        int secondsLeft = PauseSeconds - (int)(Utils.ServerDateTimeNow - ClientMainContext.LastTrainingBattleCancel).TotalSeconds;
        if (secondsLeft > 0)
            MainUI.Warn(Texts.Format(PauseText, $"0:{secondsLeft:D2}"));
        else
            onReady();
    }
}
