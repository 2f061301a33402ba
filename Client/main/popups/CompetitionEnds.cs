/*
 * Shows the final standings of a skirmish or a tournament and counts down to the next one. The
 * base class does the shared work: Begin sets the captions and sizes the box by the number that
 * ShowBest returns, and Resume starts the countdown to the date from NextOf. The two sealed
 * classes supply the text numbers, the hall of fame and that date.
 */
namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>The best of each league, and when the next competition begins.</summary>
public abstract class GUIMainCompetitionEnd<TMessage>(int titleText, int subHeaderText, int timerText) : GUIMainNotice<TMessage>
    where TMessage : Message
{
    private const int LeastWidth = 560, Margin = 80;

    [FromTemplate] private UILabel m_title = null!, m_subHeader = null!, m_timer = null!;
    [FromTemplate] private UISprite m_box = null!;
    [FromTemplate] private int m_widthOfLeague;

    protected sealed override void Begin(TMessage end)
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntTournamentOver);
        MainUI.Caption((m_title, titleText), (m_subHeader, subHeaderText));
        // With leagues 200 wide, three lists give 680, while two give only 480 and are raised to
        // 560.
        m_box.Width = Math.Max(ShowBest(end) * m_widthOfLeague + Margin, LeastWidth);
    }

    /// <summary>Returns how many lists stand side by side.</summary>
    protected abstract int ShowBest(TMessage end);

    /// <summary>
    /// Each tick reckons from the date itself, so the time is right again after the window was
    /// covered.
    /// </summary>
    protected sealed override void Resume(TMessage end) => StartRoutine(Yielders.EverySecond(() => ShowTimeUntil(NextOf(end))));

    protected abstract DateTime NextOf(TMessage end);

    /// <summary>
    /// At zero or below the label is emptied, so no negative time appears.
    /// </summary>
    private void ShowTimeUntil(DateTime next) =>
        m_timer.Text = MainUI.SecondsUntil(next) is > 0 and var left ? Texts.Format(timerText, GUIUtils.FormatLocalizedTime(left)) : "";
}

public sealed class GUIMainSkirmishEndNotification() : GUIMainCompetitionEnd<SkirmishEndNotification>(20, 2206, 2207)
{
    [FromTemplate] private GUIMainSkirmishHallOfFameItem m_hallOfFame = null!;

    protected override int ShowBest(SkirmishEndNotification end)
    {
        m_hallOfFame.Show(end.Standings);
        return end.Standings.Profiles.Count;
    }

    protected override DateTime NextOf(SkirmishEndNotification end) => end.DtNext;
}

public sealed class GUIMainTournamentEndNotification() : GUIMainCompetitionEnd<TournamentEndNotification>(18, 1778, 1819)
{
    [FromTemplate] private GUIMainTournamentHallOfFameItem m_hallOfFame = null!;

    protected override int ShowBest(TournamentEndNotification end)
    {
        m_hallOfFame.Show(end.Standings);
        // Counts one more than the profiles: three of them make the box wide enough for four
        // lists.
        return end.Standings.Profiles.Count + 1;
    }

    protected override DateTime NextOf(TournamentEndNotification end) => end.DtNext;
}
