/*
 * Presents one reached achievement level in a popup. Show passes the message to the window
 * manager, Fill writes its texts, reward and pictures, and the OK click answers the notification
 * before closing the window by its handle.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A reached level of an achievement, with its reward. Only scripts open it; else a short message tells of it.</summary>
public sealed class GUIMainProfileAchivementINotification : GUIMainPopup<AchievementReachedNotification>
{
    private const int CaptionText = 854;

    [FromTemplate] private UILabel m_windowCaption = null!;
    [FromTemplate] private UILabel m_labelName = null!, m_labelDescription = null!, m_labelCredits = null!;
    [FromTemplate] private UISprite m_creditsIcon = null!, m_icon = null!, m_backIcon = null!;

    public IGUIManagedWindowHandle? Show(AchievementReachedNotification reached) => m_windowManager.WindowShow(this, GUIManagedWindowDepth.Normal, reached);

    public void OnOkClick()
    {
        MainNetworkHelper.AnswerNotification();
        Close(m_activeWindowHandle);
    }

    protected override void Fill(AchievementReachedNotification reached)
    {
        var (texts, level) = (ClientMainContext.LocalizationContext.GetLocalizedAchievement(reached.Achievement), reached.AchievementLevel);
        (m_windowCaption.Text, m_labelName.Text) = (Texts.Get(CaptionText), texts.Name);
        // The localized description is a format string that takes the level's threshold as its
        // argument.
        m_labelDescription.Text = string.Format(texts.Description, level.Value);
        (m_labelCredits.Text, m_creditsIcon.SpriteName) = AchievementReward.Of(level, isLarge: true);
        (m_icon.SpriteName, m_backIcon.SpriteName) = (reached.Achievement.Icon, "back_achievement_" + level.Level);
        // Sound and vibration belong to the filling, so calling Fill again for a mere redraw would
        // repeat them.
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntAchievement);
        VyrVibro.NotifySuccess();
    }
}
