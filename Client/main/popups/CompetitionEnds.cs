namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>The best of each league, and when the next competition begins.</summary>
public abstract class GUIMainCompetitionEnd<TMessage>(int subHeaderText, int timerText) : GUIMainNotice<TMessage>
    where TMessage : Message
{
    private const int Best = 3, LeastWidth = 560;

    [FromTemplate] private UILabel m_title = null!, m_subHeader = null!, m_timer = null!;
    [FromTemplate] private UIGrid m_hallOfFame = null!;
    [FromTemplate] private GUIMainHallOfFameLeague m_league = null!;
    [FromTemplate] private UISprite m_box = null!;

    private readonly List<GUIMainHallOfFameLeague> m_leagues = [];

    protected static string Colour(PublicProfile player) =>
        $"[{(player.Fraction.Id == Fraction.CONFEDERATION_ID ? "60c4da" : "d08466")}]{MainUI.NameOf(player)}[-]";

    /// <param name="winners">By league, the best first.</param>
    protected void ShowWinners(int name, IEnumerable<IEnumerable<string>> winners)
    {
        (m_title.Text, m_subHeader.Text) = (Texts.Get(name), Texts.Get(subHeaderText));
        var lists = winners.ToList();
        while (m_leagues.Count < lists.Count)
            m_leagues.Add(LoomTools.AddChild(m_hallOfFame.SceneObject, m_league.SceneObject)!.GetComponent<GUIMainHallOfFameLeague>()!);
        foreach (var (index, league) in m_leagues.Index())
        {
            league.SetActive(index < lists.Count);
            if (index < lists.Count)
                league.Show(index + 1, lists[index].Take(Best));
        }
        m_box.Width = Math.Max((int)(m_hallOfFame.CellWidth * (lists.Count + 0.5f)), LeastWidth);
        m_hallOfFame.Reposition();
    }

    protected IEnumerator CountDown(DateTime next)
    {
        while (true)
        {
            m_timer.Text = MainUI.SecondsUntil(next) is > 0 and var left ? Texts.Format(timerText, GUIUtils.FormatLocalizedTime(left)) : "";
            yield return Yielders.ForSeconds1;
        }
    }
}

public sealed class GUIMainHallOfFameLeague : SceneComponent
{
    [FromTemplate] private UILabel m_header = null!, m_names = null!;

    public void Show(int league, IEnumerable<string> names)
    {
        m_header.Text = BattleMenuHelper.GetLeagueName(league);
        string text = string.Join('\n', names.Select((name, index) => $"{index + 1}. {name}"));
        m_names.Text = text == "" ? FixedTexts.Get("虚位以待") : text;
    }
}

public sealed class GUIMainSkirmishEndNotification() : GUIMainCompetitionEnd<SkirmishEndNotification>(2206, 2207)
{
    protected override void Begin(SkirmishEndNotification end)
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntTournamentOver);
        ShowWinners(end.Standings.Name, end.Standings.Profiles.Select(league =>
            league.Select(pair => Colour(pair.ProfileFirst) + (pair.ProfileSecond == null ? "" : "\n    " + Colour(pair.ProfileSecond)))));
    }

    protected override void Resume(SkirmishEndNotification end) => StartRoutine(CountDown(end.DtNext));
}

public sealed class GUIMainTournamentEndNotification() : GUIMainCompetitionEnd<TournamentEndNotification>(1778, 1819)
{
    protected override void Begin(TournamentEndNotification end)
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntTournamentOver);
        ShowWinners(end.Standings.Name, end.Standings.Profiles.Select(league => league.Select(entry => Colour(entry.Profile))));
    }

    protected override void Resume(TournamentEndNotification end) => StartRoutine(CountDown(end.DtNext));
}
