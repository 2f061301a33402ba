/*
 * Shows a player's statistics for campaign, world war, skirmish, tournament and achievements.
 * Initiate puts zeros in place until the server's answer is there, and FillInfo then writes the
 * figures and keeps the answer. The hint buttons are bound once on creation and read the kept
 * answer when pressed, so they explain the figures that are on the screen. Until an answer has
 * come they do nothing.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A player's figures in each mode; a press on one explains it.</summary>
public sealed class GUIMainPlayerInfoSubDetails : SceneComponent, ILocalizable
{
    private const int CampaignHint = 956, PvpHint = 957, TournamentHint = 958, SkirmishHint = 955, AchievementsHint = 959;
    private const int CampaignFormat = 979, AchievementsFormat = 927;
    private const string NoBattles = "/0", NoneOfThree = "0/0/0";

    [FromTemplate] private UILabel m_starsCampaign = null!, m_starsWorld = null!, m_starsSkirimsh = null!, m_starsTournament = null!;
    [FromTemplate] private UILabel m_winWorld = null!, m_winSkirmish = null!, m_winTournament = null!;
    [FromTemplate] private UILabel m_battleWorld = null!, m_battleSkirmish = null!, m_battleTournament = null!;
    [FromTemplate] private UILabel m_finishedCampaign = null!, m_achievements = null!;

    [FromTemplate] private UILabel m_campaignName = null!, m_worldWarName = null!, m_skirmishName = null!, m_tournamentName = null!, m_acievementsName = null!;
    [FromTemplate] private UILabel m_starsCampaignName = null!, m_starsWorldName = null!, m_starsSkirmishName = null!, m_starsTournamentName = null!;
    [FromTemplate] private UILabel m_winWorldName = null!, m_winSkirmishName = null!, m_winTournamentName = null!;
    [FromTemplate] private UILabel m_finishedCampaignName = null!, m_achievementsName = null!;

    [FromTemplate] private GUIMainActionButtonHidable m_hintPve = null!, m_hintWorldWar = null!, m_hintTournament = null!, m_hintSkirmish = null!, m_hintAchievements = null!;

    private ProfileStatisticsAnswer? m_statistics;

    /// <summary>Forgets whom it has shown before.</summary>
    public void Initiate()
    {
        // Silences the hints as well: otherwise a press would explain the figures of the player
        // shown before, beside labels that already say zero.
        m_statistics = null;
        foreach (var label in new[] { m_starsCampaign, m_starsWorld, m_starsSkirimsh, m_starsTournament, m_winWorld, m_winSkirmish, m_winTournament })
            label.Text = "0";
        // Wins and battles are separate labels, and the slash belongs to the battles. With the "0"
        // set above this reads 0/0, just as FillInfo turns 3 wins in 10 battles into "3" and
        // "/10".
        m_battleWorld.Text = m_battleSkirmish.Text = m_battleTournament.Text = NoBattles;
        m_finishedCampaign.Text = m_achievements.Text = NoneOfThree;
    }

    public void FillInfo(ProfileStatisticsAnswer answer)
    {
        // Kept for the hints, which format their text from it only when pressed.
        m_statistics = answer;
        m_starsCampaign.Text = answer.Pve_stars.ToString();
        // The three numbers fill the places of the localized text in this order, so a change of
        // order here needs one in the text too.
        m_finishedCampaign.Text = Texts.Format(CampaignFormat, answer.Game_campaign, answer.Game_mission_3star, answer.Game_mission_3star_hard);
        (m_starsWorld.Text, m_winWorld.Text, m_battleWorld.Text) = ($"{answer.Pvp_stars}", $"{answer.Pvp_wins}", $"/{answer.Pvp_battles}");
        (m_starsSkirimsh.Text, m_winSkirmish.Text, m_battleSkirmish.Text) = ($"{answer.Skirmish_stars}", $"{answer.Skirmish_wins}", $"/{answer.Skirmish_battles}");
        (m_starsTournament.Text, m_winTournament.Text, m_battleTournament.Text) = ($"{answer.Champ_stars}", $"{answer.Champ_wins}", $"/{answer.Champ_battles}");
        m_achievements.Text = Texts.Format(AchievementsFormat, answer.Game_gold_achieve_count, answer.Game_red_achieve_count, answer.Game_blue_achieve_count);
    }

    /// <summary>
    /// Modes share captions: 905 stands over the stars of all four and 968 over the wins of three,
    /// so changing one of these texts changes it in several places.
    /// </summary>
    public void OnLocalizationChange() => MainUI.Caption(
        (m_campaignName, 906), (m_worldWarName, 907), (m_skirmishName, 20), (m_tournamentName, 908), (m_acievementsName, 27),
        (m_starsCampaignName, 905), (m_starsWorldName, 905), (m_starsSkirmishName, 905), (m_starsTournamentName, 905),
        (m_winWorldName, 968), (m_winSkirmishName, 968), (m_winTournamentName, 968), (m_finishedCampaignName, 923), (m_achievementsName, 924));

    protected override void OnCreated()
    {
        OnLocalizationChange();
        // Each lambda lists the values for the places of its hint text, in order. It runs at the
        // press and not here, where no answer has come yet.
        Explain(m_hintPve, CampaignHint, of => [of.Pve_stars, of.Game_campaign, of.Game_mission_3star, of.Game_mission_3star_hard]);
        Explain(m_hintWorldWar, PvpHint, of => [of.Pvp_stars, of.Pvp_battles, of.Pvp_wins, PercentOf(of.Pvp_wins, of.Pvp_battles)]);
        // Has one value more than world war, the best place, which comes after the percentage.
        Explain(m_hintTournament, TournamentHint, of => [of.Champ_stars, of.Champ_battles, of.Champ_wins, PercentOf(of.Champ_wins, of.Champ_battles), of.Champ_best_place]);
        // Passes no percentage, unlike world war and tournament, so this text has three values to
        // work with.
        Explain(m_hintSkirmish, SkirmishHint, of => [of.Skirmish_stars, of.Skirmish_battles, of.Skirmish_wins]);
        Explain(m_hintAchievements, AchievementsHint, of => [of.Game_gold_achieve_count, of.Game_red_achieve_count, of.Game_blue_achieve_count]);
    }

    /// <summary>
    /// Without battles the result is 0, as the division would give no number that can be turned
    /// into an int. Halves go to the even neighbour: 1 win in 8 battles is 12.5 and gives 12, 3 in
    /// 8 is 37.5 and gives 38, and 2 in 3 gives 67.
    /// </summary>
    private static int PercentOf(int wins, int battles) => battles == 0 ? 0 : (int)Math.Round((float)wins / battles * 100, MidpointRounding.ToEven);

    /// <summary>
    /// The handler captures the component and not an answer, so one binding serves all players
    /// shown later.
    /// </summary>
    private void Explain(GUIMainActionButtonHidable button, int textId, Func<ProfileStatisticsAnswer, object[]> read) => button.Show(() =>
    {
        // Null before the first FillInfo and again after each Initiate; a press then shows
        // nothing.
        if (m_statistics != null)
            MainUI.Hint(Texts.Format(textId, read(m_statistics)));
    });
}
