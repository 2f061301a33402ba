/*
 * Reports the end of a world war turn: who holds the region, how the scores were shared, and what
 * the player and his clan receive. Begin takes the result from a table of factions, leaves the
 * bars to ShowScores and the player's own part to ShowReward, and then fills in the clan's part.
 * The amounts come from the message, while the player's faction and clan, read from MainUI.Player,
 * decide which blocks are seen.
 */
namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>How a turn of the world war has ended, and what the player and his clan get for it.</summary>
public sealed class GUIMainTurnBonusWindow : GUIMainNotice<WorldWarBonusNotification>
{
    private const int TitleText = 17, TurnText = 1631, RewardText = 608, LostText = 1638, WithoutClanText = 1639, ClanRegionsText = 1640, ClanCreditsText = 1641, NoClanText = 1648;

    /// <summary>The region was taken or held, by the faction that holds it now and the one that attacked.</summary>
    private static readonly Dictionary<(int Owner, int Attacker), int> results = new()
    {
        [(Fraction.CONFEDERATION_ID, Fraction.CONFEDERATION_ID)] = 1632,
        [(Fraction.CONFEDERATION_ID, Fraction.RESISTANCE_ID)] = 1633,
        [(Fraction.RESISTANCE_ID, Fraction.RESISTANCE_ID)] = 1634,
        [(Fraction.RESISTANCE_ID, Fraction.CONFEDERATION_ID)] = 1635,
    };

    [FromTemplate] private UILabel m_title = null!, m_stage = null!, m_resultHeader = null!, m_attackerPerc = null!, m_defenderPerc = null!;
    [FromTemplate] private UISprite m_resultAttackerEmblem = null!, m_resultDefenderEmblem = null!;
    [FromTemplate] private UIProgressBar m_attackerProgress = null!, m_defenderProgress = null!;
    [FromTemplate] private UILabel m_captureHeader = null!, m_captureGold = null!, m_captureCredits = null!, m_captureLost = null!;
    [FromTemplate] private SceneObject m_captureBlock = null!, m_captureGoldGo = null!, m_captureCreditsGo = null!, m_moneyBlock = null!, m_moneyClanGo = null!;
    [FromTemplate] private UILabel m_notInClan = null!, m_regionCountName = null!, m_moneyClanName = null!, m_regionCount = null!, m_moneyClan = null!;
    [FromTemplate] private Color[] m_colors = [];

    protected override void Begin(WorldWarBonusNotification bonus)
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntWWResults);
        m_title.Text = Texts.Get(TitleText);
        m_stage.Text = Texts.Format(TurnText, bonus.Previous.Id);
        // Equal factions mean that the attacker took the region, different ones that it was held.
        // A pair that isn't in the table throws, so a further faction needs rows of its own.
        m_resultHeader.Text = Texts.Format(results[(bonus.Owner.Id, bonus.Previous.Attacker.Id)], Texts.Expand(bonus.Previous.Region.Name));
        ShowScores(bonus.ScoreConfederation, bonus.ScoreResistance, bonus.Previous.Attacker.Id);
        ShowReward(bonus);
        m_moneyBlock.SetActive(MainUI.Player.Clan != null);
        // Takes the place of the money block, which is hidden for a player without a clan.
        m_notInClan.Text = MainUI.Player.Clan == null ? Texts.Get(NoClanText) : "";
        MainUI.Caption((m_regionCountName, ClanRegionsText), (m_moneyClanName, ClanCreditsText));
        (m_regionCount.Text, m_moneyClan.Text) = ($"{bonus.ClanRegions}", $"{bonus.ClanCredits}");
        m_moneyClanGo.SetActive(bonus.ClanCredits > 0);
    }

    /// <summary>
    /// Turns the scores by faction into shares by role. With 300 for the Confederation and 100 for
    /// the Resistance, an attacking Confederation shows 75.0% against 25.0%, and an attacking
    /// Resistance the reverse.
    /// </summary>
    private void ShowScores(int confederation, int resistance, int attacker)
    {
        bool attacks = attacker == Fraction.CONFEDERATION_ID;
        int sum = confederation + resistance;
        // Without any score both sides get half, which also avoids a division by zero. The cast
        // comes before the division, as whole numbers would cut the share to 0.
        float share = sum < 1 ? 0.5f : (float)(attacks ? confederation : resistance) / sum;
        (m_attackerPerc.Text, m_defenderPerc.Text) = ($"{share * 100:F1}%", $"{100 - share * 100:F1}%");
        (m_attackerProgress.Value, m_defenderProgress.Value) = (share, 1 - share);
        (m_resultAttackerEmblem.SpriteName, m_resultDefenderEmblem.SpriteName) = attacks ? ("ico_conf_battles", "ico_ref_battles") : ("ico_ref_battles", "ico_conf_battles");
        // Colours belong to the faction and not to the role: the first is the Confederation's, the
        // second the Resistance's. They change sides with the attacker, as the emblems do.
        var (attackerColor, defenderColor) = attacks ? (m_colors[0], m_colors[1]) : (m_colors[1], m_colors[0]);
        m_attackerPerc.Color = m_attackerProgress.Foreground!.Color = attackerColor;
        m_defenderPerc.Color = m_defenderProgress.Foreground!.Color = defenderColor;
    }

    private void ShowReward(WorldWarBonusNotification bonus)
    {
        // Only the faction that holds the region after the turn is paid, whether it attacked or
        // defended.
        bool isPaid = MainUI.Player.Fraction.Id == bonus.Owner.Id;
        m_captureHeader.Text = Texts.Get(RewardText);
        m_captureBlock.SetActive(isPaid);
        // There are three cases: a paid player with a clan sees no remark, a paid one without a
        // clan sees WithoutClanText, and one who isn't paid sees LostText, with or without a clan.
        m_captureLost.SetActive(!isPaid || MainUI.Player.Clan == null);
        m_captureLost.Text = Texts.Get(isPaid ? WithoutClanText : LostText);
        // An amount of 0 hides its line, so a reward of gold alone shows no credits.
        m_captureGoldGo.SetActive(bonus.GoldCurrTurn > 0);
        m_captureCreditsGo.SetActive(bonus.CreditsCurrTurn > 0);
        (m_captureGold.Text, m_captureCredits.Text) = ($"{bonus.GoldCurrTurn}", $"{bonus.CreditsCurrTurn}");
    }
}
