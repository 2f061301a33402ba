/*
 * Shows the card of one player and fits its actions to the tab it was opened from. Show tests the
 * tab for each ability and passes an action or null for it. Ignoring and muting ask for
 * confirmation first, and the medals take the place of the card until their back action restores
 * it.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A player's card in place of the participants, with what the tab can do with him.</summary>
public sealed class GUIMainNewChatPlayerInfo : SceneComponent
{
    private const int AskIgnoreText = 816, AskMuteText = 826;

    [FromTemplate] private GUIMainPlayerInfoSub m_playerInfoSubPanel = null!;
    [FromTemplate] private GUIMainMedalsSubPanel m_medalsSubPanel = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;

    public void Show(GUIMainNewChatTab tab, PublicProfile profile)
    {
        SceneObject.SetActive(true);
        // The medals may still be open from the player shown before.
        m_medalsSubPanel.Hide();
        // A clan tab, for example, is ICanGoPrivate but not ICanMute, so it gets a GoPrivateAction
        // and a null MuteAction.
        m_playerInfoSubPanel.ShowWithBasicInfoAndActions(profile, new()
        {
            BackAction = tab is ICanShowInfo list ? list.ShowPlayersListPanel : null,
            GoPrivateAction = tab is ICanGoPrivate talker ? () => talker.GoToPrivateChat(profile) : null,
            IgnoreAction = tab is ICanIgnore ignorer ? () => Ask(AskIgnoreText, profile, ignorer.TryToIgnoreParticipant) : null,
            MuteAction = tab is ICanMute muter ? () => Ask(AskMuteText, profile, muter.TryToMuteParticipant) : null,
            GoToBattleAction = () => MainUI.Screen.CustomBattleSelectType.ShowWithCheckAssetBundles(profile, null),
            ShowMedalsAction = () => ShowMedals(profile),
        });
        m_scrollView.ResetPosition();
    }

    protected override void OnCreated() => m_playerInfoSubPanel.PreInitialize(m_scrollView, new());

    private static void Ask(int textId, PublicProfile profile, Action<PublicProfile> onOk) =>
        MainUI.Confirm(Texts.Format(textId, MainUI.NameOf(profile)), () => onOk(profile));

    private void ShowMedals(PublicProfile profile)
    {
        m_playerInfoSubPanel.SetActive(false);
        // Undoes the switch above. The scroll view is reset each way because both panels share it
        // and differ in content.
        m_medalsSubPanel.Show(profile.Medals, () =>
        {
            m_medalsSubPanel.Hide();
            m_playerInfoSubPanel.SetActive(true);
            m_scrollView.ResetPosition();
        });
        m_scrollView.ResetPosition();
    }
}
