namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A view of the result window. Its figures count up one after the other; a tap shows them all.</summary>
public abstract class GUIMainResultView : SceneComponent
{
    private const int EnemyText = 1742, DailyText = 1743;

    [FromTemplate] private UILabel m_winLabel = null!, m_defeatLabel = null!;

    protected static GUIMainBattleResult Window => MainUI.Screen.BattleResult;

    /// <summary>What the credits of a match are made of; after a defeat only the heading.</summary>
    public static string BuildCreditsHint(PvPClientStatistics battle, BattlePvPPrices mode) => !battle.Win
        ? Texts.Get(MapContext.RewardHintText)
        : MapContext.RewardHint(mode) + MapContext.BonusLine(EnemyText, battle.EnemyExperience) + MapContext.BonusLine(DailyText, battle.TimeExperience);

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
