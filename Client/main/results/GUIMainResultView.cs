namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A view of the result window. Its figures count up one after the other; a tap shows them all.</summary>
public abstract class GUIMainResultView : SceneComponent
{
    private const int HintStartText = 752, BaseText = 1737, WinRatioText = 1738, PremiumText = 1740, ClanText = 1741, EnemyText = 1742, DailyText = 1743;

    [FromTemplate] private UILabel m_winLabel = null!, m_defeatLabel = null!;

    protected static GUIMainBattleResult Window => MainUI.Screen.BattleResult;

    /// <summary>What the credits of a match are made of; after a defeat only the heading.</summary>
    public static string BuildCreditsHint(PvPClientStatistics battle, BattlePvPPrices mode)
    {
        var prices = ClientMainContext.WorldWarConfiguration.Prices;
        if (!battle.Win)
            return Texts.Get(HintStartText);
        return Texts.Get(HintStartText) + Texts.Format(BaseText, mode.Reward)
            + Texts.Format(WinRatioText, mode.Bonus, (prices.WinratioCurrent / 100f).ToString("N2"), prices.WinratioCurrent)
            + Bonus(ClanText, MainUI.Player.Clan != null ? prices.ClanBonus : 0)
            + Bonus(PremiumText, ClientMainContext.PremiumConfiguration.Dt > Utils.ServerDateTimeNow ? prices.PremiumBonus : 0)
            + Bonus(EnemyText, battle.EnemyExperience) + Bonus(DailyText, battle.TimeExperience);

        static string Bonus(int textId, int amount) => amount > 0 ? Texts.Format(textId, amount) : "";
    }

    /// <summary>Sounds for as long as the label counts, and then pauses.</summary>
    public static IEnumerator Counting(GUIIncreasingValueLabel label, AudioFile.MainGUI sound, float pause)
    {
        var playing = AudioHelper.PlaySound(sound);
        yield return Yielders.ForSeconds(label.Time);
        if (playing != null)
            playing.Stop();
        yield return Yielders.ForSeconds(pause);
    }

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    public void OnClick()
    {
        GetComponent<BoxCollider>()!.Enabled = false;
        StopAllRoutines();
        AudioHelper.StopSounds();
        ShowAll();
    }

    protected abstract void ShowAll();

    protected void Begin(bool isWon)
    {
        StopAllRoutines();
        GetComponent<BoxCollider>()!.Enabled = true;
        MainUI.Caption((m_winLabel, GUIMainBattleResult.WinText), (m_defeatLabel, GUIMainBattleResult.DefeatText));
        m_winLabel.SetActive(isWon);
        m_defeatLabel.SetActive(!isWon);
        AudioHelper.PlaySound(isWon ? AudioFile.MainGUI.ItemIntVictory : AudioFile.MainGUI.ItemIntDefeat);
    }
}
