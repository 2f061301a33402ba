/*
 * Fills the page about a player's fighting in two steps. Show draws what the given profile already
 * holds and asks the server for statistics; OnStatistics writes the answer into that same profile
 * object and redraws stars, win rate and clan. m_profile links the two steps, so it is set before
 * the request goes out.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>How well a player fights. His own page also has his skills.</summary>
public sealed class BattleInfoWindow : SceneComponent
{
    private const string NoClanText = "未加入战队";

    [FromTemplate] private GUIMainProfileDetailsBasic m_detailsBasic = null!;
    [FromTemplate] private GUIMainProfileSkillPointsPanel m_skillPointsPanel = null!;
    [FromTemplate] private PlayerIconItem m_playerIconItem = null!;
    [FromTemplate] private UILabel m_nameValue = null!, m_clanName = null!;
    private PublicProfile m_profile = null!;

    public void Show(PublicProfile profile)
    {
        m_profile = profile;
        SceneObject.SetActive(true);
        (m_nameValue.Text, m_clanName.Text) = (MainUI.NameOf(profile), MainUI.NameOf(profile.Clan, FixedTexts.Get(NoClanText)));
        m_playerIconItem.IniWithProfile(profile);
        // Only the player's own portrait leads to the avatars in the shop; for others the listener
        // is null.
        m_playerIconItem.AddListener(profile.Id == MainUI.Player.Id ? OnAvatarClick : null);
        m_detailsBasic.Initiate(profile);
        if (profile.Id == MainUI.Player.Id)
            m_skillPointsPanel.Show();
        else
            m_skillPointsPanel.Hide();
        MainUI.AskWhenFree<ProfileStatisticsAnswer>(this, new ProfileStatisticsRequest { Profile = profile }, OnStatistics);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void UpdatePoints() => m_skillPointsPanel.UpdatePoints();

    private static void OnAvatarClick(SceneObject icon) => GUIMainWindowHelper.SelectMainMenu("shop;avatars");

    private void OnStatistics(ProfileStatisticsAnswer answer)
    {
        // Show may have been called for somebody else before the answer came, and these figures
        // would then land on the wrong profile. An answer without a profile gives null here, which
        // equals no id, so it is dropped too.
        if (answer.Profile?.Id != m_profile.Id)
            return;
        (m_profile.Stars, m_profile.Rank) = (answer.Stars, answer.Rank);
        (m_profile.WinratioTotal, m_profile.WinratioCurrent) = ((sbyte)answer.WinratioTotal, (sbyte)answer.WinratioCurrent);
        MainUI.Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdateStars(true);
        m_detailsBasic.UpdateStarsAndWinrate();
        m_detailsBasic.UpdateClanInfo(answer.Participant);
    }
}
